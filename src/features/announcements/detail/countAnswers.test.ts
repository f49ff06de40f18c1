import { deserialize } from '@/http/deserialize';
import { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { countAnswers } from './countAnswers';

const options = [
  { _id: '1', text: 'Yes' },
  { _id: '2', text: 'No' },
];
const recipients = deserialize(ChatRoomMember, [{ _id: 'ana' }, { _id: 'ben' }]);
const chose = (memberId: string, answerId: string) => ({ memberId, answerId, answeredAt: 1 });

it.each([
  ['nobody', [], recipients, [false, 0, 0, ''], [false, 0, 0, '']],
  [
    'both',
    [chose('ana', '2'), chose('ben', '1')],
    recipients,
    [false, 1, 0.5, 'ben'],
    [true, 1, 0.5, 'ana'],
  ],
  [
    'also somebody who has left',
    [chose('gone', '1'), chose('ben', '1'), chose('far', '1')],
    recipients,
    [false, 3, 1, 'ben'],
    [false, 0, 0, ''],
  ],
  ['no recipient', [chose('ana', '1')], [], [true, 1, 0, ''], [false, 0, 0, '']],
])('counts what %s answered', (_, results, members, ...expected) => {
  const counted = countAnswers(options, results, members, 'ana');
  expect(
    counted.map(({ isChosen, count, share, answerers }) => [
      isChosen,
      count,
      share,
      answerers.map(({ _id }) => _id).join(),
    ]),
  ).toEqual(expected);
});
