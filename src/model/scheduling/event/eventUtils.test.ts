/*
 * Covers two unrelated sets of helpers: the place a new shift starts with, and the conversion and
 * naming of time zones. The first set is fed small teams whose options overlap just enough to tell
 * a forced choice from an open one. The second pins the device zone, since its results depend on
 * it.
 */
import { Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { Location } from '@/model/organisation/Location';
import { Skill } from '@/model/organisation/Skill';
import { Team } from '@/model/organisation/Team';
import { getDefaultCreateEventFormValues } from './getDefaultTSL';
import { formatTimezone, getIsInMyTimeZone, setDateToTimeZone } from './useTimeZoneUtils';

describe('where a new shift takes place', () => {
  // Floor has two positions but one location, kitchen the reverse, so each team leaves exactly one
  // thing to choose.
  const teams = deserialize(Team, [
    { _id: 'floor', skillIds: ['waiter', 'host'], locationIds: ['harbour'] },
    { _id: 'kitchen', skillIds: ['cook'], locationIds: ['harbour', 'park'] },
  ]);
  const skills = deserialize(Skill, [{ _id: 'waiter' }, { _id: 'host' }, { _id: 'cook' }]);
  const locations = deserialize(Location, [{ _id: 'harbour' }, { _id: 'park' }]);
  const everywhere = {
    teamIds: ['floor', 'kitchen'],
    skillIds: ['waiter', 'host', 'cook'],
    locationIds: ['harbour', 'park'],
  };

  // A field is filled when one option remains: floor offers waiter and host, the allowed positions
  // are host and cook, so host is left. A preference wins only if it is allowed and belongs to the
  // chosen team.
  it.each([
    ['open between two teams', everywhere, undefined, {}],
    [
      'the only team, without a choice among its positions',
      { ...everywhere, teamIds: ['floor'] },
      undefined,
      { teamId: 'floor', locationId: 'harbour' },
    ],
    [
      'the only allowed position of the only team',
      { teamIds: ['floor'], skillIds: ['host', 'cook'] },
      undefined,
      { teamId: 'floor', skillId: 'host' },
    ],
    [
      'as preferred',
      everywhere,
      { teamId: 'kitchen', skillId: 'cook', locationId: 'park' },
      { teamId: 'kitchen', skillId: 'cook', locationId: 'park' },
    ],
    ['not in a preferred team that is not allowed', { teamIds: [] }, { teamId: 'kitchen' }, {}],
    [
      'not in a preferred position of another team',
      everywhere,
      { teamId: 'floor', skillId: 'cook' },
      { teamId: 'floor' },
    ],
    ['as preferred where nothing is forbidden', undefined, { teamId: 'new' }, { teamId: 'new' }],
  ])('%s', (_, allowed, preferred, expected) => {
    // toEqual ignores properties that are undefined, so an unfilled field may be absent or
    // undefined.
    const place = getDefaultCreateEventFormValues(teams, skills, locations, allowed, preferred);
    expect(place).toEqual(expected);
  });
});

describe('time zones', () => {
  beforeAll(() => {
    // Luxon's default zone is global, hence the reset afterwards.
    Settings.defaultZone = 'America/Toronto';
  });
  afterAll(() => {
    Settings.defaultZone = 'system';
  });

  it('are the same when the world lists them together', () => {
    const zones = [{ text: '', offset: -5, utc: ['America/Toronto', 'America/Montreal'] }];
    // Montreal matches Toronto only through the shared entry; the next line shows that the
    // device's own zone needs no list.
    expect(getIsInMyTimeZone(zones, 'America/Montreal')).toBe(true);
    expect(getIsInMyTimeZone([], 'America/Toronto')).toBe(true);
    expect(getIsInMyTimeZone(zones, 'Europe/Paris')).toBe(false);
    expect(getIsInMyTimeZone(zones, '')).toBe(false);
  });

  it.each([
    ['(UTC-04:00) Atlantic Time', 'America/Port_of_Spain', '(UTC-04:00) Port of Spain'],
    ['', 'UTC', ' UTC'],
  ])('%j is written for %s', (text, zone, expected) => {
    expect(formatTimezone({ text }, zone)).toBe(expected);
  });

  it('shows the clock of another zone on the device', () => {
    // Paris is two hours ahead of UTC in June, so this instant is 12:00 there.
    const noonInParis = Date.parse('2025-06-10T10:00:00Z');
    // Toronto is at UTC-4, where 16:00Z reads 12:00. The result is moved by six hours to look
    // right on the device and is no longer the real instant.
    expect(setDateToTimeZone(noonInParis, 'Europe/Paris').toISOString()).toBe(
      '2025-06-10T16:00:00.000Z',
    );
    expect(setDateToTimeZone(noonInParis).getTime()).toBe(noonInParis);
  });
});
