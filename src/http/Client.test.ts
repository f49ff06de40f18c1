import type { AxiosInstance, AxiosRequestConfig } from 'axios';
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

it('gives up an upload that stands still, not one that takes long', async () => {
  jest.useFakeTimers();
  let sent: AxiosRequestConfig = {};
  const request = (config: AxiosRequestConfig) => {
    sent = config;
    return new Promise(() => undefined);
  };
  void new Client({ request } as unknown as AxiosInstance).post('v1/files', new FormData());
  for (let minute = 0; minute < 5; minute++) {
    jest.advanceTimersByTime(59_000);
    sent.onUploadProgress?.({} as never);
  }
  expect(sent.signal?.aborted).toBe(false);
  jest.advanceTimersByTime(60_000);
  expect(sent.signal?.aborted).toBe(true);
  jest.useRealTimers();
});
