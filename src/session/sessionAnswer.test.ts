import { GetUserSessionResponse } from '@/model/account/GetUserSessionResponse';
import { deserialize } from '@/http/deserialize';
import { Group } from '@/model/organisation/Group';
import { groupToOpen, memberOf, stateFromAnswer } from './sessionAnswer';

const answer = (json: object) => deserialize(GetUserSessionResponse, json);
const [bakery, hotel] = [{ _id: 'bakery' }, { _id: 'hotel' }];

it.each([
  ['the only company', [bakery], undefined, 'bakery'],
  ['the one that was asked for among all', [bakery, hotel], 'hotel', 'hotel'],
  ['none while the person has to choose', [bakery, hotel], undefined, undefined],
])('opens %s', (_, groups, askedId, expected) => {
  expect(groupToOpen(answer({ groups }).groups ?? [], askedId)?._id).toBe(expected);
});

it.each([
  [
    'of the company',
    [
      { _id: 'a', groupId: 'hotel' },
      { _id: 'b', groupId: 'bakery' },
    ],
    'b',
  ],
  ['that names no company', [{ _id: 'a' }], 'a'],
  ['in no other company', [{ _id: 'a', groupId: 'hotel' }], undefined],
  ['in no answer without any', undefined, undefined],
])('finds the membership %s', (_, members, expected) => {
  expect(memberOf(answer({ members }), deserialize(Group, bakery))?._id).toBe(expected);
});

it('asks for the set-up of a second factor before its code', () => {
  const asks = (doMfaSetup: boolean, doMfaChallenge: boolean) =>
    stateFromAnswer(answer({ doMfaSetup, doMfaChallenge }));
  expect([asks(true, true), asks(false, true), asks(false, false)]).toEqual([
    'MFA_SETUP',
    'MFA_VALIDATE',
    'CONNECTED',
  ]);
});
