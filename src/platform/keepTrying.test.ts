import { reportCrash } from './crashReports';
import { keepTrying } from './keepTrying';

jest.mock('./crashReports', () => ({ reportCrash: jest.fn() }));

it('loads what fails again and again, and reports it once', async () => {
  jest.useFakeTimers();
  const fault = new Error('undefined is not a function');
  const load = jest
    .fn(async () => 'app')
    .mockRejectedValueOnce(fault)
    .mockRejectedValueOnce(fault);
  const app = keepTrying(load);
  await jest.advanceTimersByTimeAsync(2000);
  await expect(app).resolves.toBe('app');
  expect(jest.mocked(reportCrash).mock.calls).toEqual([[fault]]);
  jest.useRealTimers();
});
