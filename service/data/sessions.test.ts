/*
 * Checks how sessions renew their tokens and when they end. The tests share one world and its
 * clock, so each opens a session of its own.
 */
import { MINUTE } from '../frame/durations';
import { World } from '../frame/World';
import { sessionsOf } from './sessions';

const world = new World();
const sessions = sessionsOf(world);
const kindOf = (token = '') => sessions.identify(`Bearer ${token}`).kind;

it('renews a session whose access token has expired', () => {
  const first = sessions.open('account');
  expect(kindOf(first.accessToken)).toBe('person');
  // Exactly the life of an access token: it has expired as soon as the clock reaches its expiry
  // time.
  world.advance(15 * MINUTE);
  expect(kindOf(first.accessToken)).toBe('expired');
  expect(kindOf(sessions.refresh(first.refreshToken)?.accessToken)).toBe('person');
});

it('renews a session again whose new pair never arrived', () => {
  const first = sessions.open('account');
  sessions.refresh(first.refreshToken);
  const second = sessions.refresh(first.refreshToken);
  expect(kindOf(second?.accessToken)).toBe('person');
  expect(sessions.refresh(second?.refreshToken ?? '')).toBeDefined();
});

it('ends a session whose refresh token comes again after the next pair was used', () => {
  const first = sessions.open('account');
  const second = sessions.refresh(first.refreshToken);
  // This check is also a step of the test: using the new access token makes the former refresh
  // token invalid.
  expect(kindOf(second?.accessToken)).toBe('person');
  expect(sessions.refresh(first.refreshToken)).toBeUndefined();
  expect(kindOf(second?.accessToken)).toBe('revoked');
  expect(sessions.refresh(second?.refreshToken ?? '')).toBeUndefined();
});
