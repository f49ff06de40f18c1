import { lazyScreen } from './lazyScreen';

it('fetches its code once, whoever prepares it, and anew after a failure', async () => {
  const load = jest.fn(async () => ({ default: () => null }));
  const Screen = lazyScreen(load.mockRejectedValueOnce(new Error('No network')));
  await Screen.prepare();
  await Promise.all([Screen.prepare(), Screen.prepare()]);
  await Screen.prepare();
  expect(load).toHaveBeenCalledTimes(2);
});
