import { found } from '../../frame/Refusal';
import { World } from '../../frame/World';
import { memberIdOf } from '../bakery';
import { companiesOf } from '../companies';
import { Viewer } from '../Viewer';
import { shiftsOf } from './shifts';
import { requestSwap } from './swapShifts';

it('everybody else plays a swap to its end while one looks on', () => {
  jest.useFakeTimers({ now: Date.UTC(2025, 5, 2, 12) });
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const world = new World();
  const company = found(companiesOf(world).find(({ group }) => group._id === 'lafleur'));
  const see = (person: string) => {
    const member = found(company.members.find(({ _id }) => _id === memberIdOf(person)));
    return new Viewer({ world, company, member, language: 'en' });
  };
  const findShifts = ({ id, now }: Viewer) =>
    shiftsOf({ world, company }).filter(
      ({ memberId, startsAt, request }) => memberId === id && startsAt > now && !request,
    );
  const [liam, ben] = [see('liam'), see('ben')];
  const shift = found(findShifts(liam)[0]);
  const offered = findShifts(ben).slice(0, 2);
  shift.employeeNote = 'I have the keys';

  requestSwap(shift, { reason: '', swapEventIds: offered.map(({ _id }) => _id) }, liam);
  const stages = [20, 30, 20, 20].map((seconds) => {
    jest.advanceTimersByTime(seconds * 1000);
    return shift.request?.answers?.map(({ status }) => status);
  });
  expect(stages).toEqual([
    ['waiting', 'waiting'],
    ['needs_approval', 'needs_approval'],
    ['selected', 'needs_approval'],
    undefined,
  ]);
  expect([shift, offered[0]].map((one) => one?.memberId)).toEqual([ben.id, liam.id]);
  // These were not Ben’s words.
  expect(shift.employeeNote).toBeUndefined();
});
