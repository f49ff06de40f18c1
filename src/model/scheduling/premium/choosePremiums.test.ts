import { deserialize } from '@/http/deserialize';
import { EventPremium } from '../clocking/EventPremium';
import { chosenOf, choosePremiums } from './choosePremiums';
import { ApplicablePremium } from './Premium';

/** "+bonus" was made for this shift alone, and so was "+", which has no id. */
const stored = (text: string) =>
  text.split(' ').flatMap((id) =>
    id
      ? deserialize(EventPremium, {
          _id: id.replace('+', '') || undefined,
          adHoc: id.startsWith('+'),
          calculationAmount: 50,
        })
      : [],
  );
/** "night*" is proposed. */
const offer = (text?: string) =>
  text
    ?.split(' ')
    .map((id) =>
      deserialize(ApplicablePremium, { _id: id.replace('*', ''), selected: id.endsWith('*') }),
    );
const on = (key: string) => ({ [key]: true });
const off = (key: string) => ({ [key]: false });

interface Case {
  has?: string;
  former?: string;
  offered?: string;
  decided?: Record<string, boolean>;
  chosen: string;
  /** What else could be ticked. */
  others?: string;
}

it.each<[string, Case]>([
  [
    'a new shift has what is proposed',
    { offered: 'night* sunday', chosen: 'night', others: 'sunday' },
  ],
  [
    'and what somebody has ticked, also after another proposal',
    {
      offered: 'night sunday* cold*',
      decided: { ...on('night'), ...off('cold') },
      chosen: 'night sunday',
      others: 'cold',
    },
  ],
  [
    'nothing that is ticked but not offered',
    { offered: 'sunday', decided: on('night'), chosen: '', others: 'sunday' },
  ],
  [
    'a stored shift keeps what it has',
    { has: 'old sunday', former: 'night* sunday', chosen: 'old sunday', others: 'night' },
  ],
  ['also without an answer', { has: 'old +', decided: off('old'), chosen: '+', others: 'old' }],
  [
    'at another time it follows the proposal',
    {
      has: 'sunday',
      former: 'night sunday*',
      offered: 'night* sunday',
      chosen: 'night',
      others: 'sunday',
    },
  ],
  [
    'but for what others had decided before',
    {
      has: 'sunday',
      former: 'night* sunday',
      offered: 'night* sunday',
      chosen: 'sunday',
      others: 'night',
    },
  ],
  [
    'elsewhere, or with somebody else, it loses what is offered there no more',
    {
      has: 'own night web +bonus + +',
      former: 'own* night*',
      offered: 'night*',
      chosen: 'night web +bonus + +',
    },
  ],
  [
    'of two without an id one can go',
    {
      has: '+ +',
      offered: 'night',
      decided: off('[null,null,50] 1'),
      chosen: '+',
      others: '+ night',
    },
  ],
])('%s', (_, { has = '', former, offered, decided = {}, chosen, others = '' }) => {
  const choices = choosePremiums({
    stored: stored(has),
    former: offer(former),
    offered: offer(offered),
    decided,
  });
  const write = (premiums: EventPremium[]) =>
    premiums.map(({ _id = '', adHoc }) => (adHoc ? `+${_id}` : _id)).join(' ');
  expect(write(chosenOf(choices))).toBe(chosen);
  expect(write(choices.flatMap((one) => (one.isChosen ? [] : one.premium)))).toBe(others);
});

it('keeps the amount that was corrected for the shift', () => {
  const choices = choosePremiums({
    stored: stored('night'),
    offered: offer('night*'),
    decided: {},
  });
  expect(chosenOf(choices)).toMatchObject([{ _id: 'night', calculationAmount: 50 }]);
});
