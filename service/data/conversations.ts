import type { DateTime } from 'luxon';
import {
  type ChatMessage,
  ChatMessageType,
  type ChatPollAnswer,
} from '@/model/scheduling/chat/ChatMessage';
import type { ChatRoom, ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import type { ChatRoomBody } from '@/model/scheduling/chat/endpoints';
import type { Json } from '../frame/Json';
import { isBakery, memberIdOf } from './bakery';
import { atCompany } from './calendar';
import type { Company } from './companies';
import { perCompany } from './perCompany';
import { showMember } from './sideLists';
import type { Viewer } from './Viewer';

/** A chat room, or an announcement, which is one in which only the author writes. */
export type Room = Json<ChatRoom> & {
  isAnnouncement: boolean;
  /** The oldest first. */
  messages: Json<ChatMessage>[];
  /** When each member last looked into it. */
  viewedAt: Record<string, number>;
  pollResults: ChatPollAnswer[];
};

type Line = [person: string, text: string];

const cafeTalk: Line[] = [
  ['samira', 'La livraison de lait est arrivée.'],
  ['liam', 'Great, I will put it in the fridge.'],
  ['ben', 'The card terminal is slow again.'],
  ['marcus', 'Restart it once, that usually helps.'],
  ['sofia', '¿Alguien tiene las llaves de la terraza?'],
  ['liam', 'They hang behind the bar.'],
  ['samira', 'Merci à tous pour aujourd’hui!'],
];
const bakeryTalk: Line[] = [
  ['genevieve', 'Les croissants doivent partir à 5 h 30 demain.'],
  ['jean-philippe', 'Noté, je passe par la gare en premier.'],
  ['chloe', 'Il reste deux sacs de farine de seigle.'],
];
const nightTalk: Line[] = [
  ['ines', 'Le four 2 chauffe moins bien depuis hier.'],
  ['ben', 'I locked the shop at 20:15.'],
  ['ines', 'Merci, bonne nuit!'],
];

const terraceTalk: Line[] = [
  ['olivia', 'The permit for eight more seats is here.'],
  ['marcus', 'Perfect. Liam, can you count the chairs?'],
  ['liam', 'Thirty-one, two of them broken.'],
];

type Audience = Partial<Omit<ChatRoomBody, 'customName'>>;

/** Whom a room is for: those chosen by name, by team, by position or by location. */
export function participantsOf(
  { memberIds = [], teamIds = [], skillIds = [], locationIds = [] }: Audience,
  { members }: Company,
) {
  const shares = (wanted: string[], own: string[] = []) => wanted.some((id) => own.includes(id));
  return members.filter(
    (member) =>
      memberIds.includes(member._id) ||
      shares(teamIds, member.teamIds) ||
      shares(skillIds, member.skillIds) ||
      shares(locationIds, member.locationIds),
  );
}

function createRooms(company: Company, now: DateTime): Room[] {
  const nameOf = (id: string) => {
    const member = company.members.find(({ _id }) => _id === id);
    return member ? `${member.fName} ${member.lName}` : '';
  };
  /** Talk goes round in circles, a few messages a day until an hour ago. */
  const talk = (_id: string, lines: Line[], count: number) =>
    Array.from({ length: count }, (_, index): Json<ChatMessage> => {
      const [person, message] = lines[index % lines.length] ?? ['', ''];
      const createdAt = now.minus({ hours: 1 + (count - 1 - index) * 5 }).toMillis();
      return {
        _id: `${_id}-${index + 1}`,
        type: ChatMessageType.MESSAGE,
        chatRoomId: _id,
        memberId: memberIdOf(person),
        memberName: nameOf(memberIdOf(person)),
        message,
        createdAt,
      };
    });
  const room = (
    _id: string,
    customName: string,
    messages: Json<ChatMessage>[],
    audience: Audience,
    unreadBy: string[] = [],
  ): Room => {
    const createdByMemberId = messages[0]?.memberId ?? '';
    const participants = participantsOf(audience, company);
    const readers = participants.filter(({ _id: id }) => !unreadBy.map(memberIdOf).includes(id));
    return {
      _id,
      names: {},
      customName,
      createdAt: messages[0]?.createdAt ?? now.toMillis(),
      createdByMemberId,
      ...audience,
      isAnnouncement: false,
      messages,
      viewedAt: Object.fromEntries(readers.map(({ _id: id }) => [id, now.toMillis()])),
      pollResults: [],
    };
  };

  const announce = (
    _id: string,
    person: string,
    daysAgo: number,
    [title, text]: [string, string],
    more: Partial<Json<ChatMessage>>[] = [],
  ): Room => {
    const messages = [{ type: ChatMessageType.ANNOUNCEMENT, message: text }, ...more].map(
      (message, index): Json<ChatMessage> => ({
        _id: `${_id}-${index + 1}`,
        type: ChatMessageType.ATTACHMENT,
        chatRoomId: _id,
        memberId: memberIdOf(person),
        memberName: nameOf(memberIdOf(person)),
        createdAt: now.minus({ days: daysAgo }).toMillis(),
        ...message,
      }),
    );
    const teamIds = company.teams.map((team) => team._id);
    const unreadBy = daysAgo < 2 ? ['liam', 'ben', 'chloe'] : ['ben'];
    return { ...room(_id, title, messages, { teamIds }, unreadBy), isAnnouncement: true };
  };

  const ben = [memberIdOf('ben')];
  return [
    room(
      'room-old-port',
      'Old Port café',
      talk('room-old-port', cafeTalk, 64),
      { teamIds: ['team-old-port'] },
      ['ben'],
    ),
    room(
      'room-bakery',
      'Boulangerie',
      talk('room-bakery', bakeryTalk, 9),
      { teamIds: ['team-bakery'], memberIds: ben },
      ['ben'],
    ),
    room(
      'room-night',
      'Fermeture et nuit',
      talk('room-night', nightTalk, 3),
      { memberIds: [...ben, memberIdOf('ines'), memberIdOf('genevieve')] },
      ['ben'],
    ),
    room(
      'room-liam-samira',
      '',
      talk(
        'room-liam-samira',
        cafeTalk.filter(([person]) => /liam|samira/.test(person)),
        4,
      ),
      { memberIds: [memberIdOf('liam'), memberIdOf('samira')] },
    ),
    room('room-terrace', 'Terrace', talk('room-terrace', terraceTalk, 3), {
      memberIds: ['olivia', 'marcus', 'liam'].map(memberIdOf),
    }),
    announce(
      'announcement-party',
      'olivia',
      1,
      ['Summer party', 'Which evening suits you best?'],
      [
        {
          type: ChatMessageType.POLL,
          poll: {
            answers: [
              { _id: '1', text: 'Thursday' },
              { _id: '2', text: 'Friday' },
              { _id: '3', text: 'Sunday' },
            ],
            showAnswers: true,
            showAnswerMembers: false,
          },
        },
      ],
    ),
    announce(
      'announcement-machine',
      'marcus',
      4,
      ['New espresso machine', 'It arrives this week. Please read the guide.'],
      [{ attachmentName: 'guide.pdf', attachmentPath: 'announcements/guide.pdf' }],
    ),
    announce('announcement-hours', 'genevieve', 11, [
      'Horaire des fêtes',
      'La boulangerie ouvre à 8 h les jours fériés.',
    ]),
  ];
}

export const roomsOf = perCompany(({ world, company }): Room[] => {
  if (!isBakery(company)) return [];
  const now = atCompany(company, world.now()).startOf('day');
  const rooms = createRooms(company, now);
  const party = rooms.find(({ _id }) => _id === 'announcement-party');
  party?.pollResults.push(
    ...['samira', 'marcus', 'diego', 'emma', 'sofia'].map((person, index) => ({
      memberId: memberIdOf(person),
      answerId: String((index % 3) + 1),
      answeredAt: now.minus({ hours: 20 - index }).toMillis(),
    })),
  );
  return rooms;
});

/** The rooms, or the announcements, that are meant for the one who asks. */
export const roomsFor = (viewer: Viewer, isAnnouncement: boolean): Room[] =>
  roomsOf(viewer)
    .filter((room) => room.isAnnouncement === isAnnouncement && !room.status)
    .filter(
      (room) =>
        (isAnnouncement && viewer.member.isAdmin) ||
        participantsOf(room, viewer.company).some(({ _id }) => _id === viewer.id),
    )
    .sort((a, b) => lastOf(b).createdAt - lastOf(a).createdAt);

const lastOf = ({ messages, createdAt }: Room) => messages.at(-1) ?? { createdAt, memberId: '' };

export const isUnread = (room: Room, memberId: string): boolean => {
  const last = lastOf(room);
  return last.memberId !== memberId && last.createdAt > (room.viewedAt[memberId] ?? 0);
};

export const showMessage = (message: Json<ChatMessage>, origin: string): Json<ChatMessage> => ({
  ...message,
  signedUrl:
    message.attachmentName && `${origin}/pictures/${encodeURIComponent(message.attachmentName)}`,
});

export function showRoom(
  { isAnnouncement, messages, viewedAt, pollResults: _results, ...room }: Room,
  viewer: Viewer,
  origin: string,
): Json<ChatRoomWithRelations> {
  const { company } = viewer;
  const members = participantsOf(room, company).map((member) => ({
    ...showMember(member, viewer),
    chatRoomViewedAt: viewedAt[member._id],
  }));
  const pick = <T extends { _id: string }>(records: T[], ids: string[] = []) =>
    records.filter(({ _id }) => ids.includes(_id));
  const author = company.members.find(({ _id }) => _id === room.createdByMemberId);
  const last = isAnnouncement ? messages[0] : messages.at(-1);
  const others = members.filter(({ _id }) => _id !== viewer.id).map(({ fName }) => fName);
  return {
    ...room,
    names: room.customName ? {} : { en: others.join(', ') },
    createdByMember: author && showMember(author, viewer),
    avatarMember: author && showMember(author, viewer),
    lastMessage: last && showMessage(last, origin),
    memberCount: members.length,
    members,
    teams: pick(company.teams, room.teamIds),
    skills: pick(company.skills, room.skillIds),
    locations: pick(company.locations, room.locationIds),
  };
}
