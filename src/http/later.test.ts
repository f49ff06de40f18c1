import { later } from './later';
import { queryClient } from './queryClient';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

function start() {
  const asked: string[] = [];
  const ask = (name: string) => async () => asked.push(name);
  const fetch = (name: string, queryFn: ReturnType<typeof later<unknown>>) =>
    void queryClient.prefetchQuery({ queryKey: [name], queryFn, retry: false });
  return { asked, ask, fetch };
}

it('what can wait goes side by side, after all that the screen draws and what follows from it', async () => {
  const { asked, ask, fetch } = start();
  let answer = (_filters: string) => {};
  fetch('badge', later(ask('badge')));
  fetch('logo', later(ask('logo')));
  fetch('filters', () => new Promise((resolve) => (answer = resolve)));
  await pass(1000);
  expect(asked).toEqual([]);

  answer('mine');
  await pass(60);
  let show = (_figures: number) => {};
  fetch('figures', () => new Promise((resolve) => (show = resolve)));
  await pass(1000);
  expect(asked).toEqual([]);
  show(5);
  await pass(200);
  expect(asked).toEqual(['badge', 'logo']);
});

it('waits only so long for what does not come, and asks nothing for a company that was left', async () => {
  const { asked, ask, fetch } = start();
  fetch('hanging', () => new Promise(() => {}));
  fetch('badge', later(ask('badge')));
  fetch('left', later(ask('left')));
  await pass(1000);
  queryClient.removeQueries({ queryKey: ['left'] });
  await pass(5000);
  expect(asked).toEqual(['badge']);
});
