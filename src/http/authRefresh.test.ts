import axios, { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { storage } from '@/startup/storage';
import { onSessionRefused } from './authRefresh';
import { ConfiguredHttpClient } from './ConfiguredHttpClient';
import { type AuthTokens, clearTokens } from './tokenStore';

const mockStored = new Map<string, string>();
jest.mock('@/platform/deviceStore', () => ({
  deviceStore: {
    get: (key: string) => mockStored.get(key),
    set: async (entries: Record<string, string>) => {
      for (const [key, value] of Object.entries(entries)) mockStored.set(key, value);
    },
    remove: async (keys: string[]) => keys.forEach((key) => mockStored.delete(key)),
    exclusively: (task: () => unknown) => task(),
  },
}));

/** A service that knows one access token, and one refresh token that works once. */
class FakeService {
  valid = { accessToken: 'a2', refreshToken: 'r1' };
  requests: string[] = [];
  refreshAnswer: () => Promise<number> = async () => 200;
  refusal: unknown = { message: 'Refused' };

  readonly adapter = async (config: InternalAxiosRequestConfig): Promise<AxiosResponse> => {
    const bearer = String(config.headers.Authorization).replace('Bearer ', '');
    const path = String(config.url).replace(/^.*\/v1\//, '');
    this.requests.push(`${path} ${bearer}`);
    if (path !== 'auth/refresh')
      return this.answer(config, bearer === this.valid.accessToken ? 200 : 401, path);

    const { refreshToken } = JSON.parse(config.data);
    const status = await this.refreshAnswer();
    if (status !== 200 || refreshToken !== this.valid.refreshToken)
      return this.answer(config, status === 200 ? 401 : status, this.refusal);
    this.valid = { accessToken: 'a2', refreshToken: 'r2' };
    return this.answer(config, 200, this.valid);
  };

  private answer(config: InternalAxiosRequestConfig, status: number, data: unknown) {
    const response = { config, status, data, headers: {}, statusText: '' };
    if (status === 200) return response;
    throw new AxiosError('Failed', undefined, config, undefined, response);
  }
}

const adapterBefore = axios.defaults.adapter;
let service: FakeService;
let client: ConfiguredHttpClient;
const tokens = () => storage.getMap<AuthTokens>('tokens');

beforeEach(async () => {
  service = new FakeService();
  axios.defaults.adapter = service.adapter;
  client = new ConfiguredHttpClient(axios.create({ baseURL: 'http://service' }));
  await storage.setMap('tokens', { accessToken: 'a1', refreshToken: 'r1' });
});
afterEach(() => {
  axios.defaults.adapter = adapterBefore;
});

it('renews the pair once for all refused requests and stores it before anything else goes out', async () => {
  let storedAtReplay: AuthTokens | undefined;
  const adapter = service.adapter;
  axios.defaults.adapter = (config) => {
    if (String(config.headers.Authorization).endsWith('a2')) storedAtReplay ??= tokens();
    return adapter(config);
  };
  client = new ConfiguredHttpClient(axios.create({ baseURL: 'http://service' }));

  const answers = await Promise.all(['/v1/a', '/v1/b', '/v1/c'].map((url) => client.get(url)));

  expect(answers).toEqual(['a', 'b', 'c']);
  expect(service.requests.filter((request) => request.startsWith('auth/refresh'))).toEqual([
    'auth/refresh stubTicket',
  ]);
  expect(service.requests.slice(-3)).toEqual(['a a2', 'b a2', 'c a2']);
  expect(storedAtReplay).toEqual({ accessToken: 'a2', refreshToken: 'r2' });
});

it('holds a request made during the refresh, which then leaves with the new token', async () => {
  let late: Promise<unknown> | undefined;
  service.refreshAnswer = async () => {
    late = client.get('/v1/late');
    await new Promise((resolve) => setTimeout(resolve, 5));
    return 200;
  };
  await client.get('/v1/a');
  await expect(late).resolves.toBe('late');
  expect(service.requests).not.toContain('late a1');
});

it('replays with the stored token, without a refresh, what was refused with an older one', async () => {
  const pending = client.get('/v1/a', { headers: { Authorization: 'Bearer a0' } });
  await storage.setMap('tokens', { accessToken: 'a2', refreshToken: 'r2' });
  await expect(pending).resolves.toBe('a');
  expect(service.requests).toEqual(['a a0', 'a a2']);
});

it('keeps the session when the refresh fails for another reason than a refusal', async () => {
  const refused = jest.fn();
  const stop = onSessionRefused(refused);
  let held: Promise<unknown> | undefined;
  service.refreshAnswer = async () => {
    held = client.get('/v1/held').catch((error: Error) => error.message);
    await new Promise((resolve) => setTimeout(resolve, 5));
    return 429;
  };
  await expect(client.get('/v1/a')).rejects.toMatchObject({ status: 429, message: 'Refused' });
  await expect(held).resolves.toBe('Request call failed');

  service.refreshAnswer = async () => 403;
  await expect(client.get('/v1/a')).rejects.toMatchObject({ status: 403 });
  service.refreshAnswer = async () => 401;
  service.refusal = 'Unauthorized by the gateway';
  await expect(client.get('/v1/a')).rejects.toMatchObject({ status: 401 });
  expect(tokens()?.refreshToken).toBe('r1');
  expect(refused).not.toHaveBeenCalled();

  service.refusal = { message: 'Refused' };
  await expect(client.get('/v1/a')).rejects.toMatchObject({ status: 401 });
  expect(refused).toHaveBeenCalledTimes(1);
  expect(tokens()).toBeUndefined();
  stop();
});

it('stores nothing when somebody logged out during the refresh', async () => {
  service.refreshAnswer = async () => {
    await storage.remove('tokens');
    return 200;
  };
  await client.get('/v1/a');
  expect(tokens()).toBeUndefined();
});

it('answers nothing any more once the person has logged out', async () => {
  const { adapter } = service;
  axios.defaults.adapter = async (config) => {
    const answer = await adapter(config);
    await clearTokens();
    return answer;
  };
  await storage.setMap('tokens', service.valid);
  client = new ConfiguredHttpClient(axios.create({ baseURL: 'http://service' }));
  await expect(client.get('/v1/warnings')).rejects.toMatchObject({ status: undefined });
  expect(service.requests).toEqual(['warnings a2']);
});

it('lets whoever signs in go ahead while the former session is still being renewed', async () => {
  let opened: Promise<unknown> | undefined;
  service.refreshAnswer = async () => {
    await clearTokens();
    await storage.setMap('tokens', { accessToken: 'a2', refreshToken: 'r3' });
    opened = client.get('/v1/session');
    await new Promise((resolve) => setTimeout(resolve, 5));
    return 401;
  };
  await expect(client.get('/v1/a')).rejects.toThrow();
  await expect(opened).resolves.toBe('session');
});

it('repeats nothing for whoever has signed in meanwhile', async () => {
  axios.defaults.adapter = async (config) => {
    await clearTokens();
    await storage.setMap('tokens', service.valid);
    return service.adapter(config);
  };
  client = new ConfiguredHttpClient(axios.create({ baseURL: 'http://service' }));
  await expect(client.post('/v1/shifts')).rejects.toMatchObject({ status: undefined });
  expect(service.requests).toEqual(['shifts a1']);
});

it('starts no refresh without a stored pair', async () => {
  await storage.remove('tokens');
  await expect(client.get('/v1/a')).rejects.toMatchObject({ status: 401 });
  expect(service.requests).toEqual(['a stubTicket']);
});
