/*
 * Serves announcements, which are kept as rooms of the chat: listing, opening, writing and
 * archiving them, and voting in their polls. Nearly everything starts from `roomsFor`, so a viewer
 * reaches only the rooms it gives them. Handlers change the room objects in place, and `showRoom`
 * and `showMessage` turn them into answers. Polls use the chat's endpoints, with the
 * announcement's id as the room's.
 */
import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import {
  type AnnouncementBody,
  announcementEndpoints,
} from '@/model/scheduling/chat/announcementEndpoints';
import { ChatRoomStatus } from '@/model/scheduling/chat/ChatRoom';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { addAnnouncement, isUnread, roomsFor, showMessage, showRoom } from '../data/conversations';
import { announce } from '../data/notices';
import { participantsOf } from '../data/participantsOf';
import { readParts } from '../data/readParts';
import type { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import type { FieldOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';

const withRelations = { query: { includeRelationships: 'boolean' } } as const;

/**
 * Looks through the viewer's own rooms and not through all, so an id from elsewhere is not found
 * even if it exists.
 */
const announcementIn = (viewer: Viewer, id: string) =>
  found(roomsFor(viewer, true).find(({ _id }) => _id === id));

/**
 * The body arrives in parts, so `create` takes it as unknown and `readParts` gets these fields to
 * read it by. `satisfies` ties them to the type of the app.
 */
const bodyFields = {
  customName: 'string',
  message: 'string',
  'poll?': {
    answers: [{ _id: 'string', text: 'string' }],
    canSeeAnswers: 'boolean',
    canSeeAnswerMembers: 'boolean',
  },
  memberIds: ['string'],
  teamIds: ['string'],
  skillIds: ['string'],
  locationIds: ['string'],
} as const satisfies FieldOf<AnnouncementBody>;

/**
 * Managing or supervising one team is enough. Missing and empty lists both count as none.
 */
const leads = ({ isAdmin, managedTeamIds, supervisedTeamIds }: Json<Member>) =>
  isAdmin || !!managedTeamIds?.length || !!supervisedTeamIds?.length;

/** An announcement's poll is asked for as if it stood in a room of the chat. */
function pollIn({ params, viewer }: Call<{ roomId: string; messageId: string }>) {
  const { messages, pollResults } = announcementIn(viewer, params.roomId);
  // The message is sought within the room already found, so an id from another room does not
  // match.
  const message = found(messages.find(({ _id }) => _id === params.messageId));
  return { poll: found(message.poll), pollResults };
}

export const announcements = [
  handle(announcementEndpoints.getAll, withRelations, (call) => {
    const { viewer } = call;
    return {
      announcements: roomsFor(viewer, true).map((room) => showRoom(room, viewer, call.origin)),
    };
  }),
  handle(announcementEndpoints.getUnread, withRelations, (call) =>
    roomsFor(call.viewer, true)
      .filter((room) => isUnread(room, call.viewer.id))
      .map(({ _id }) => _id),
  ),
  handle(
    announcementEndpoints.get,
    { query: { includeRelationships: 'boolean', includeAllMembers: 'boolean' } },
    (call) => {
      const { viewer } = call;
      // Opening changes the room: the first time is noted and, through ??=, later openings leave
      // it alone.
      const room = announcementIn(viewer, call.params.announcementId);
      // Whoever opens it has seen it: the app tells nothing by itself.
      room.viewedAt[viewer.id] ??= viewer.now;
      return showRoom(room, viewer, call.origin, call.query.includeAllMembers);
    },
  ),
  handle(announcementEndpoints.getMessages, withRelations, (call) => {
    const { messages } = announcementIn(call.viewer, call.params.announcementId);
    return { messages: messages.map((message) => showMessage(message, call.origin)) };
  }),
  handle(announcementEndpoints.create, { body: 'unknown' }, async (call) => {
    const { viewer } = call;
    // Refused before the body is read, so nothing of it is taken in.
    if (!leads(viewer.member)) throw new Refusal(403, 'Employees announce nothing');
    const { data, files } = await readParts<AnnouncementBody>(call.world, call.body, bodyFields);
    // Works out the people behind the chosen members, teams, skills and locations before anything
    // is stored; an empty result must leave no room behind.
    const recipients = participantsOf(data, call.company);
    if (!recipients.length)
      throw new Refusal(400, {
        en: 'This would reach nobody.',
        fr: 'Cette annonce ne joindrait personne.',
        es: 'Este anuncio no llegaría a nadie.',
      });
    const room = addAnnouncement(viewer, data, files);
    // The writer counts as a recipient above but gets no notice. With the writer and two others
    // chosen, two are told; with the writer alone, the announcement is still made.
    const others = recipients.filter(({ _id }) => _id !== viewer.id);
    announce(viewer, room._id, data.customName, others);
    return showRoom(room, viewer, call.origin);
  }),
  handle(announcementEndpoints.archive, (call) => {
    const { viewer } = call;
    const room = announcementIn(viewer, call.params.announcementId);
    // Admins may archive any announcement they can see, others only what they wrote.
    if (!viewer.member.isAdmin && room.createdByMemberId !== viewer.id)
      throw new Refusal(403, 'Somebody else has written this');
    // Only the status changes; the messages and votes stay in the room.
    room.status = ChatRoomStatus.ARCHIVED;
  }),
  handle(announcementEndpoints.getAttachmentUrl, { query: { fileName: 'string' } }, (call) => {
    const { messages } = announcementIn(call.viewer, call.params.chatRoomId);
    const { fileName } = call.query;
    // Attachments are asked for by file name, so where two messages share one, the first is taken.
    const message = found(messages.find(({ attachmentName }) => attachmentName === fileName));
    return found(showMessage(message, call.origin).signedUrl);
  }),

  handle(chatEndpoints.getPoll, (call) => pollIn(call).pollResults),
  handle(chatEndpoints.answerPoll, (call) => {
    const { viewer } = call;
    const { poll, pollResults } = pollIn(call);
    // Taking the id from the poll's own answers keeps out votes for anything else. It must come
    // before the removal below, so that a wrong id does not cost the viewer their former vote.
    const { _id: answerId } = found(poll.answers.find(({ _id }) => _id === call.params.answerId));
    const former = pollResults.findIndex(({ memberId }) => memberId === viewer.id);
    // Everybody has one voice.
    if (former >= 0) pollResults.splice(former, 1);
    // Somebody who moves from one answer to another has the old entry removed and this one added
    // at the end, so the number of votes stays the same.
    pollResults.push({ memberId: viewer.id, answerId, answeredAt: viewer.now });
  }),
];
