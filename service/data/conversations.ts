/*
 * Keeps the chat rooms and announcements of each company and shapes them for one viewer. Both
 * kinds are rooms in a single list, told apart by isAnnouncement; new ones are pushed onto that
 * list, and roomsFor picks out what a viewer may see. The order of a room's messages carries
 * meaning: a chat is represented by its last message, an announcement by its first. What a room
 * looks like depends on who asks, since showRoom names it after the others in it.
 */
import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import type { AnnouncementBody } from '@/model/scheduling/chat/announcementEndpoints';
import { type ChatMessage, ChatMessageType } from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import { pictureUrl } from '../frame/pictureUrl';
import { isBakery } from './bakery';
import { atCompany } from './calendar';
import { createMarketRooms } from './createMarketRooms';
import { createRooms } from './createRooms';
import type { Room } from './createWriter';
import { memberNameOf } from './memberNameOf';
import { participantsOf } from './participantsOf';
import { perCompany } from './perCompany';
import { showMember } from './sideLists';
import type { Viewer } from './Viewer';
import { withIds } from './withIds';

/**
 * Companies other than these two begin with an empty list. addRoom and addAnnouncement push onto
 * the returned array, so it has to be the same one at the next call.
 */
const roomsOf = perCompany(({ world, company }): Room[] => {
  const today = atCompany(company, world.now()).startOf('day');
  if (company.group._id === 'markets') return createMarketRooms(company, today);
  return isBakery(company) ? createRooms(company, today) : [];
});

/** So many of a room's people are listed, unless all of them are asked for. */
const MOST_LISTED = 100;

const createRoom = (viewer: Viewer, audience: ChatRoomBody): Room => ({
  ...audience,
  _id: randomUUID(),
  names: {},
  createdAt: viewer.now,
  createdByMemberId: viewer.id,
  isAnnouncement: false,
  messages: [],
  viewedAt: { [viewer.id]: viewer.now },
  pollResults: [],
});

export function addRoom(viewer: Viewer, audience: ChatRoomBody): Room {
  const room = createRoom(viewer, audience);
  // createRoom took the audience over as it was sent; this adds the creator to memberIds if the
  // audience left them out.
  changeRoom(room, audience);
  roomsOf(viewer).push(room);
  return room;
}

/**
 * The creator is not added to memberIds here as in addRoom. They still see the announcement,
 * because roomsFor lets its creator and any admin through without being participants.
 */
export function addAnnouncement(
  viewer: Viewer,
  { message, poll, ...audience }: AnnouncementBody,
  files: { path: string; name: string }[],
): Room {
  const room = { ...createRoom(viewer, audience), isAnnouncement: true };
  // The text must stay first, since showRoom presents an announcement by its first message. Files
  // follow, then the poll.
  const contents: Partial<Json<ChatMessage>>[] = [
    { type: ChatMessageType.ANNOUNCEMENT, message },
    ...files.map(({ path: attachmentPath, name: attachmentName }) => ({
      type: ChatMessageType.ATTACHMENT,
      attachmentPath,
      attachmentName,
    })),
  ];
  if (poll) {
    const { answers, canSeeAnswers: showAnswers, canSeeAnswerMembers: showAnswerMembers } = poll;
    contents.push({
      type: ChatMessageType.POLL,
      poll: { answers, showAnswers, showAnswerMembers },
    });
  }
  // The content is spread last so that its own type replaces MESSAGE.
  room.messages = contents.map((content) => ({
    _id: randomUUID(),
    type: ChatMessageType.MESSAGE,
    chatRoomId: room._id,
    memberId: viewer.id,
    memberName: memberNameOf(viewer.company, viewer.id),
    createdAt: viewer.now,
    ...content,
  }));
  roomsOf(viewer).push(room);
  return room;
}

/** Whoever made a room stays in it. */
export function changeRoom(room: Room, { memberIds, ...audience }: ChatRoomBody): void {
  // The set drops duplicates and puts the creator first: a room made by a, with b and a sent, ends
  // up with a, b. Fields that the audience doesn't contain keep their value in the room.
  const ids = new Set([room.createdByMemberId, ...memberIds]);
  Object.assign(room, audience, { memberIds: [...ids] });
}

/** The rooms, or the announcements, that are meant for the one who asks. */
export const roomsFor = (viewer: Viewer, isAnnouncement: boolean): Room[] =>
  roomsOf(viewer)
    .filter((room) => room.isAnnouncement === isAnnouncement && !room.status)
    .filter(
      (room) =>
        (isAnnouncement && (viewer.member.isAdmin || room.createdByMemberId === viewer.id)) ||
        participantsOf(room, viewer.company).some(({ _id }) => _id === viewer.id),
    )
    .sort((a, b) => lastOf(b).createdAt - lastOf(a).createdAt);

/**
 * A room without messages counts from its own creation, so it still has a place in the sorting.
 */
const lastOf = ({ messages, createdAt }: Room) => messages.at(-1) ?? { createdAt, memberId: '' };

/**
 * Only the last message counts: once a member has written it, the room is read for them whatever
 * came before. Viewed at 100, a message by someone else at 120 is unread and one at 100 is not; a
 * room never viewed compares with 0.
 */
export const isUnread = (room: Room, memberId: string): boolean => {
  const last = lastOf(room);
  return last.memberId !== memberId && last.createdAt > (room.viewedAt[memberId] ?? 0);
};

/**
 * Attachments stored under files/ are reached by their path; for others the address is made from
 * the name, and a message with neither gets none.
 */
export const showMessage = (message: Json<ChatMessage>, origin: string): Json<ChatMessage> => ({
  ...message,
  signedUrl: message.attachmentPath?.startsWith('files/')
    ? `${origin}/${message.attachmentPath}`
    : message.attachmentName && pictureUrl(origin, message.attachmentName),
});

export function showRoom(
  { isAnnouncement, messages, viewedAt, pollResults: _results, ...room }: Room,
  viewer: Viewer,
  origin: string,
  includeAllMembers = false,
): Json<ChatRoomWithRelations> {
  const { company } = viewer;
  const isViewer = ({ _id }: { _id: string }) => _id === viewer.id;
  // The viewer is moved to the front and the others keep their order, so the cut to MOST_LISTED
  // below never drops the viewer from a room they take part in.
  const members = participantsOf(room, company)
    .map((member) => ({
      ...showMember(member, viewer),
      chatRoomViewedAt: viewedAt[member._id],
    }))
    .sort((a, b) => Number(isViewer(b)) - Number(isViewer(a)));
  const creator = company.members.find(({ _id }) => _id === room.createdByMemberId);
  const author = creator && showMember(creator, viewer);
  const last = isAnnouncement ? messages[0] : messages.at(-1);
  const others = members.filter((member) => !isViewer(member));
  // At most twenty first names are joined. With 25 others in the room 20 are named, while
  // memberCount still says 26 with the viewer.
  const everybody = {
    en: others
      .slice(0, 20)
      .map(({ fName }) => fName)
      .join(', '),
  };
  // A custom name moves the list of people from the names to the descriptions. The picture is that
  // of the first other member, or of the viewer when nobody else is there.
  return {
    ...room,
    names: room.customName ? {} : everybody,
    descriptions: room.customName ? everybody : {},
    createdByMember: author,
    avatarMember: isAnnouncement ? author : (others[0] ?? members[0]),
    lastMessage: last && showMessage(last, origin),
    memberCount: members.length,
    members: includeAllMembers ? members : members.slice(0, MOST_LISTED),
    teams: withIds(company.teams, room.teamIds),
    skills: withIds(company.skills, room.skillIds),
    locations: withIds(company.locations, room.locationIds),
  };
}
