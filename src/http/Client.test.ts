import type { AxiosInstance } from 'axios';
import { Client } from './Client';
import { endpoint, type } from './endpoint';

const getRooms = endpoint('GET v1/rooms', { answer: [type<string>()] });
const ask = (body: unknown) =>
  new Client({ request: async () => body } as unknown as AxiosInstance).send(getRooms, {});

it('always gives a list where one is declared', async () => {
  expect(await ask(['a'])).toEqual(['a']);
  expect(await ask('')).toEqual([]);
  expect(await ask(null)).toEqual([]);
  await expect(ask('<html>Sign in to the Wi-Fi</html>')).rejects.toThrow();
});
