import { expect, test as base } from '@playwright/test';
import axios, { type AxiosError } from 'axios';
import { Duration, type DurationLikeObject, Settings } from 'luxon';
import { Client } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import type { ChatEvent } from '../service/chatSocket';
import { PASSWORD } from '../service/data/logins';
import { journeyEndpoints, type WorldChanges } from '../service/journeys/endpoints';
import type { Failure } from '../service/journeys/Journey';
import { serviceUrl } from './addresses';
import { findShownTexts } from './findShownTexts';
import { setBrowserClock } from './sameTime';

// As the app writes dates, whatever the machine speaks.
Settings.defaultLocale = 'en';

const client = new Client(
  axios.create({ baseURL: serviceUrl, headers: { 'Content-Type': 'application/json' } }),
);
client.transport.interceptors.response.use(
  ({ data }) => data,
  ({ response, message }: AxiosError<{ message?: string }>) =>
    Promise.reject(new Error(response?.data.message ?? message)),
);

/** Whatever it takes and answers; or what the live side of the chat takes. */
export type AnyEndpoint = Pick<Endpoint, 'method' | 'path'> | ChatEvent;

/** As the local service knows it. */
const nameOf = (endpoint: AnyEndpoint) =>
  typeof endpoint === 'string' ? endpoint : `${endpoint.method} ${endpoint.path}`;

/**
 * The journey's own company on the local service, which takes the app's own endpoints:
 * `await journey.fail(sessionEndpoints.get, { status: 500 })`.
 */
export class Journey {
  private readonly params: { journeyId: string };

  constructor(readonly id: string) {
    this.params = { journeyId: id };
  }

  /** Lets the endpoint's next answer fail, or the next few. */
  async fail(endpoint: AnyEndpoint, failure: Failure & { status: number }): Promise<void> {
    await client.send(journeyEndpoints.fail, {
      params: this.params,
      body: { endpoint: nameOf(endpoint), ...failure },
    });
  }

  /** Lets the connection break off in place of the next answer, before or after the service acts. */
  async drop(
    endpoint: AnyEndpoint,
    failure: Pick<Failure, 'times' | 'hasActed'> = {},
  ): Promise<void> {
    await client.send(journeyEndpoints.fail, {
      params: this.params,
      body: { endpoint: nameOf(endpoint), ...failure },
    });
  }

  /** Keeps the endpoint's answers back until the returned function is called. */
  async hold(endpoint: AnyEndpoint): Promise<() => Promise<void>> {
    await this.setHeld(endpoint, true);
    return () => this.setHeld(endpoint, false);
  }

  /**
   * Lets the endpoint's next answer fail, and keeps later ones back until the returned function is
   * called. The app asks again by itself within a second: what it says of the failure, and "Refresh",
   * would be gone before a slow machine has read and pressed them.
   */
  async interrupt(endpoint: AnyEndpoint): Promise<() => Promise<void>> {
    await this.fail(endpoint, { status: 500, holdsNext: true });
    return () => this.setHeld(endpoint, false);
  }

  /** Somebody of the company, such as "liam", writes in a room of the chat. */
  async write(person: string, roomId: string, ...texts: string[]): Promise<void> {
    await client.send(journeyEndpoints.write, {
      params: this.params,
      body: { roomId, person, texts },
    });
  }

  /** Moves the service's clock: after 15 minutes access tokens expire. */
  advance(time: DurationLikeObject): Promise<unknown> {
    return this.change({ advanceInMs: Duration.fromObject(time).toMillis() });
  }

  revokeSessions(): Promise<unknown> {
    return this.change({ revokeSessions: true });
  }

  hideMemberList(): Promise<unknown> {
    return this.change({ hideMemberList: true });
  }

  requireVersion(minVersion: string): Promise<unknown> {
    return this.change({ minVersion });
  }

  suggestVersion(suggestedVersion: string): Promise<unknown> {
    return this.change({ suggestedVersion });
  }

  /** What the app has asked the endpoint, oldest first. */
  requests(endpoint: AnyEndpoint) {
    return client.send(journeyEndpoints.getRequests, {
      params: this.params,
      query: { endpoint: nameOf(endpoint) },
    });
  }

  private async setHeld(endpoint: AnyEndpoint, isHeld: boolean): Promise<void> {
    await client.send(journeyEndpoints.hold, {
      params: this.params,
      body: { endpoint: nameOf(endpoint), isHeld },
    });
  }

  private change(body: WorldChanges) {
    return client.send(journeyEndpoints.change, { params: this.params, body });
  }
}

export { expect };

/**
 * A test with a company of its own. It also fails when the app asks something that no service knows,
 * or writes a password or token to the console.
 */
export const test = base.extend<{ journey: Journey }>({
  // oxlint-disable-next-line no-empty-pattern
  journey: async ({}, run) => {
    const { journeyId } = await client.send(journeyEndpoints.start, {});
    await run(new Journey(journeyId));
    const { faults } = await client.send(journeyEndpoints.end, { params: { journeyId } });
    expect(faults, 'what the service did not understand').toEqual([]);
  },
  extraHTTPHeaders: ({ journey }, run) => run({ 'X-Journey': journey.id }),
  context: async ({ context }, run) => {
    await setBrowserClock(context);
    await run(context);
  },
  page: async ({ page, journey }, run) => {
    const lines: string[] = [];
    page.on('console', (line) => lines.push(line.text()));
    await run(findShownTexts(page));
    // An answer that is still on its way when the journey ends is nobody's fault.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    // Every token begins with the journey's id.
    const secrets = lines.filter((line) => line.includes(journey.id) || line.includes(PASSWORD));
    expect(secrets, 'secrets in the console').toEqual([]);
  },
});
