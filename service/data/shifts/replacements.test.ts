import { found } from '../../frame/Refusal';
import { World } from '../../frame/World';
import { memberIdOf } from '../bakery';
import { companiesOf } from '../companies';
import { Viewer } from '../Viewer';
import { requestReplacement } from './replacements';
import { shiftsOf } from './shifts';

it('a manager approves, and an invited colleague takes the shift, while one looks on', () => {
  jest.useFakeTimers({ now: Date.UTC(2025, 5, 2, 12) });
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const world = new World();
  const company = found(companiesOf(world).find(({ group }) => group._id === 'lafleur'));
  const member = found(company.members.find(({ _id }) => _id === memberIdOf('liam')));
  const viewer = new Viewer({ world, company, member, language: 'en' });
  const shift = found(
    shiftsOf(viewer).find(
      ({ memberId, startsAt, request }) =>
        memberId === viewer.id && startsAt > viewer.now && !request,
    ),
  );
  shift.settings = { ...shift.settings, subsApproval: false };

  requestReplacement(shift, 'ill', viewer);
  jest.advanceTimersByTime(21_000);
  expect(shift.request?.answers?.[0]?.status).toBe('waiting');
  jest.advanceTimersByTime(60_000);
  expect(shift.memberId).not.toBe(viewer.id);
  expect(shift.request).toBeUndefined();
});
