import type { DateTime } from 'luxon';
import type { Json } from '@/http/Json';
import { type ChatMessage, ChatMessageType } from '@/model/scheduling/chat/ChatMessage';
import { memberIdOf } from './bakery';
import type { Company } from './companies';
import { memberNameOf } from './memberNameOf';
import { createWriter, type Line, type Room } from './createWriter';

/** What the bakery's people say to each other. */
const say = (...lines: [person: string, text: string][]): Line[] =>
  lines.map(([person, text]) => [memberIdOf(person), text]);

const cafeTalk = say(
  ['samira', 'La livraison de lait est arrivée.'],
  ['liam', 'Great, I will put it in the fridge.'],
  ['ben', 'The card terminal is slow again.'],
  ['marcus', 'Restart it once, that usually helps.'],
  ['sofia', '¿Alguien tiene las llaves de la terraza?'],
  ['liam', 'They hang behind the bar.'],
  ['samira', 'Merci à tous pour aujourd’hui!'],
);
const bakeryTalk = say(
  ['genevieve', 'Les croissants doivent partir à 5 h 30 demain.'],
  ['jean-philippe', 'Noté, je passe par la gare en premier.'],
  ['chloe', 'Il reste deux sacs de farine de seigle.'],
);
const nightTalk = say(
  ['ines', 'Le four 2 chauffe moins bien depuis hier.'],
  ['ben', 'I locked the shop at 20:15.'],
  ['ines', 'Merci, bonne nuit!'],
);

const terraceTalk = say(
  ['olivia', 'The permit for eight more seats is here.'],
  ['marcus', 'Perfect. Liam, can you count the chairs?'],
  ['liam', 'Thirty-one, two of them broken.'],
);

/** What the bakery's people have written to each other by the given moment. */
export function createRooms(company: Company, now: DateTime): Room[] {
  const { talk, room } = createWriter(company, now);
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
        memberName: memberNameOf(company, memberIdOf(person)),
        createdAt: now.minus({ days: daysAgo }).toMillis(),
        ...message,
      }),
    );
    const teamIds = company.teams.map((team) => team._id);
    const unreadBy = daysAgo < 2 ? ['liam', 'ben', 'chloe'] : ['ben'];
    return {
      ...room(_id, title, messages, { teamIds }, unreadBy.map(memberIdOf)),
      isAnnouncement: true,
    };
  };

  const ben = [memberIdOf('ben')];
  const rooms = [
    room(
      'room-old-port',
      'Old Port café',
      talk('room-old-port', cafeTalk, 64),
      { teamIds: ['team-old-port'] },
      ben,
    ),
    room(
      'room-bakery',
      'Boulangerie',
      talk('room-bakery', bakeryTalk, 9),
      { teamIds: ['team-bakery'], memberIds: ben },
      ben,
    ),
    room(
      'room-night',
      'Fermeture et nuit',
      talk('room-night', nightTalk, 3),
      { memberIds: [...ben, memberIdOf('ines'), memberIdOf('genevieve')] },
      ben,
    ),
    room(
      'room-liam-samira',
      '',
      talk(
        'room-liam-samira',
        cafeTalk.filter(([memberId]) => /liam|samira/.test(memberId)),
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
  const party = rooms.find(({ _id }) => _id === 'announcement-party');
  party?.pollResults.push(
    ...['samira', 'marcus', 'diego', 'emma', 'sofia'].map((person, index) => ({
      memberId: memberIdOf(person),
      answerId: String((index % 3) + 1),
      answeredAt: now.minus({ hours: 20 - index }).toMillis(),
    })),
  );
  return rooms;
}
