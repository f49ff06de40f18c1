/*
 * Checks what the organisation's records work out for themselves: names, weeks, roles, wages,
 * positions and colours. Each record is made from the JSON a service might send, often with fields
 * missing, null or empty, as most of the rules are about such gaps. The cases need no network and
 * no shared state.
 */
import { DateTime } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { getLocalizedName } from './getLocalizedName';
import { Group } from './Group';
import { Location } from './Location';
import { Member } from './Member';
import { Notification } from './Notification';
import { Skill } from './Skill';
import { SubLocation } from './SubLocation';

const group = (json: object) => deserialize(Group, json);
const member = (json: object) => deserialize(Member, json);

// The order of choice is: the given language, the preferred ones in their order, English, then
// whatever has a text. An empty text counts as none.
it.each([
  ['the language of the texts', { fr: 'Café', en: 'Coffee' }, 'fr', ['en'], 'Café'],
  [
    'the first preferred language with a text',
    { es: 'Mar', it: 'Mare' },
    'fr',
    ['it', 'es'],
    'Mare',
  ],
  ['English when no preferred one has a text', { es: 'Mar', en: 'Sea' }, 'fr', ['it'], 'Sea'],
  ['any text at last, skipping empty ones', { fr: '', en: '', es: 'Mar' }, 'fr', ['en'], 'Mar'],
  ['nothing without names', undefined, 'fr', ['en'], ''],
])('names a record in %s', (_, names, language, preferred, expected) => {
  expect(getLocalizedName(names, language, preferred)).toBe(expected);
});

describe('the week of a group', () => {
  // The two lists differ only in how they write Sunday: 7 in the first, 0 in the second. Without
  // `startOfWeek` the week begins on Monday.
  it.each([
    [undefined, [1, 2, 3, 4, 5, 6, 7], [1, 2, 3, 4, 5, 6, 0]],
    [0, [7, 1, 2, 3, 4, 5, 6], [0, 1, 2, 3, 4, 5, 6]],
    [3, [3, 4, 5, 6, 7, 1, 2], [3, 4, 5, 6, 0, 1, 2]],
  ])('startOfWeek %s lists the days from its first one', (startOfWeek, iso, sundayFirst) => {
    expect(group({ startOfWeek }).isoWeekDaysList).toEqual(iso);
    expect(group({ startOfWeek }).weekDaysList).toEqual(sundayFirst);
  });

  it.each([
    ['a Sunday belongs to the week it opens', 0, '2025-03-09T15:00', '2025-03-09'],
    ['a Saturday closes the week', 0, '2025-03-15T15:00', '2025-03-09'],
    ['the day before the first one closes the week', 3, '2025-03-11T00:00', '2025-03-05'],
    ['weeks cross a new year', undefined, '2026-01-01T08:00', '2025-12-29'],
  ])('%s', (_, startOfWeek, at, expected) => {
    // The zone is fixed, so the result does not hang on the machine. Clocks go forward on the
    // Sunday of the first two cases, so its midnight has another offset than its afternoon.
    const dateTime = DateTime.fromISO(at, { zone: 'America/Toronto' });
    const start = group({ startOfWeek }).startOfWeekFromDateTime(dateTime);
    // Compared as text, which covers the offset as well as the moment.
    expect(start.toISO()).toBe(DateTime.fromISO(expected, { zone: 'America/Toronto' }).toISO());
  });
});

it('reads which clockings and integrations a group uses', () => {
  // Clocking by mobile is enough, even with `enabled` false.
  expect(group({ clockingSettings: { enabled: false, mobileEnabled: true } }).usesPunch).toBe(true);
  // One entry under `banks` counts as an integration, while the empty `members` list does not.
  expect(group({ integrations: { banks: [{}], members: [] } })).toMatchObject({
    usesPunch: false,
    hasLeaveIntegration: true,
    requiresEmployeeCode: false,
  });
});

describe('a member', () => {
  it('is an employee without any other role', () => {
    // Empty lists of teams give no role; a single team in either list does.
    expect(member({ managedTeamIds: [], supervisedTeamIds: [] }).isEmployee).toBe(true);
    expect(member({ isAdmin: true }).isEmployee).toBe(false);
    expect(member({ managedTeamIds: ['a'] }).isEmployee).toBe(false);
    expect(member({ supervisedTeamIds: ['a'] }).isEmployee).toBe(false);
  });

  it('is managed by whoever manages one of its teams', () => {
    const waiter = member({ teamIds: ['floor', 'bar'] });
    // The question is put to the member who is managed, and the possible manager is the argument.
    // One shared team, 'bar', is enough.
    expect(waiter.checkManagesMember(member({ managedTeamIds: ['kitchen', 'bar'] }))).toBe(true);
    expect(waiter.checkManagesMember(member({ managedTeamIds: ['kitchen'] }))).toBe(false);
    // An admin may edit without managing any team.
    expect(waiter.checkCanEditMember(member({ isAdmin: true }))).toBe(true);
  });

  it('knows wage, rating and experience for each skill', () => {
    // `skillRatings` follows the order of `skillIds`, so the 7 belongs to 'grill'.
    const cook = member({
      skillIds: ['grill', 'pastry'],
      hourlyWage: 18,
      hourlyWageBySkill: { grill: 21, pastry: 0 },
      skillRatings: [7],
      experience: { hoursBySkill: { grill: 0.105, pastry: 0.1, bar: 40 } },
    });
    expect(cook.getSkillHourlyWage('grill')).toBe(21);
    // A wage of 0 for a skill counts as not set, so the general 18 applies.
    expect(cook.getSkillHourlyWage('pastry')).toBe(18);
    // Ratings are stored doubled: 7 is read as 3.5.
    expect(cook.getSkillRating('grill')).toBe(3.5);
    // A skill of the member without a rating gives 0, but one that the member lacks gives
    // undefined.
    expect(cook.getSkillRating('pastry')).toBe(0);
    expect(cook.getSkillRating('bar')).toBeUndefined();
    // 0.105 + 0.1 makes 0.205, rounded to 0.21; the 40 hours of 'bar' stay out, as it is not among
    // the member's skills.
    expect(cook.getTotalExperience()).toBe(0.21);
    expect(cook.getTotalInitialExperience()).toBe(0);
  });

  it('has dates only where the service sent them', () => {
    const { hiringDateDateTime, createdAtDateTime, activity } = member({
      hiringDate: 0,
      createdAt: null,
      activity: { lastActiveAt: 0 },
    });
    // 0 is a real hiring date, the start of 1970, whereas for the last activity it means none.
    expect(hiringDateDateTime?.toMillis()).toBe(0);
    expect(createdAtDateTime).toBeUndefined();
    expect(activity?.lastActiveAtDateTime).toBeUndefined();
  });
});

// Address and coordinates are both needed, and a first coordinate of 0 counts as no position.
it.each([
  [{ address: '1 Main St', geo: { coordinates: [-73.5, 45.5] } }, true],
  [{ address: '1 Main St', geo: { coordinates: [0, 45.5] } }, false],
  [{ address: '', geo: { coordinates: [-73.5, 45.5] } }, false],
  [{ address: '1 Main St' }, false],
])('a location at %j has a position: %s', (locData, expected) => {
  expect(deserialize(Location, { locData }).hasPositionInfo).toBe(expected);
});

it('puts the code before a name when there is one', () => {
  const location = (code?: string) => deserialize(Location, { locData: { name: 'Harbour', code } });
  expect(location('H1').nameWithCode).toBe('H1 - Harbour');
  // An empty code leaves no dash behind.
  expect(location('').nameWithCode).toBe('Harbour');
  const area = deserialize(SubLocation, { names: { en: 'Terrace' }, code: 'T' });
  expect(area.getLocalizedNameWithCode('en')).toBe('T - Terrace');
});

it('names people and places of which the service tells only half', () => {
  const ana = member({ fName: 'Ana', lName: null });
  expect([ana.fullName, ana.nameInitials]).toEqual(['Ana', 'A']);
  // The emoji is kept whole, although it is two characters long.
  expect(member({ fName: '🌻 Ana', lName: 'roy' }).nameInitials).toBe('🌻R');
  // Here name and code stand on the location itself and `locData` has neither.
  const harbour = deserialize(Location, { name: 'Harbour', code: 'H1', locData: { address: '' } });
  expect(harbour.nameWithCode).toBe('H1 - Harbour');
});

// Small numbers are padded to six digits, and 16777215 is the largest that fits them. Negative or
// larger ones fall back to black.
it.each([
  [undefined, '#000000'],
  [255, '#0000FF'],
  [16777215, '#FFFFFF'],
  [-1, '#000000'],
  [2147483648, '#000000'],
])('a skill of colour %s is drawn in %s', (color, expected) => {
  expect(deserialize(Skill, { color }).getColorToHex()).toBe(expected);
});

// Having been seen is not enough; a missing state counts as unread too.
it.each([
  [undefined, true],
  ['SEEN', true],
  ['READ', false],
])('a notification in the state %s is unread: %s', (viewStatus, expected) => {
  expect(deserialize(Notification, { viewStatus }).isUnread).toBe(expected);
});
