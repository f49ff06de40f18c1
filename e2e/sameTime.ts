import type { BrowserContext } from '@playwright/test';

/**
 * Every run begins on the same Tuesday morning, so that its journeys find the same shifts at each hour
 * and on each day. Another time can be tried with `START`.
 */
const { START = '2027-01-12T10:10-05:00' } = process.env;

/** The runner reads the clock once; its workers and the service inherit what it found. */
const aheadInMs = Number((process.env.AHEAD_IN_MS ??= String(Date.parse(START) - Date.now())));

function setClock(ahead: number) {
  const now = () => Date.now() + ahead;
  const { Date } = globalThis;
  globalThis.Date = new Proxy(Date, {
    construct: (real, given, made) => Reflect.construct(real, given.length ? given : [now()], made),
    get: (real, key) => (key === 'now' ? now : Reflect.get(real, key)),
  });
}

setClock(aheadInMs);

export const setBrowserClock = (context: BrowserContext) =>
  context.addInitScript(setClock, aheadInMs);
