import { DateTime, Settings } from 'luxon';
import { deserialize } from '@/http/deserialize';
import { startI18n } from '@/i18n/i18n';
import { createLocalization } from '@/model/formatting/createLocalization';
import { readLocalizationFormats } from '@/model/formatting/LocalizationContext';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { EventTexts } from './EventTexts';

function textsOf(event: object, sideLists = {}): EventTexts {
  const [first] = mapWholeEvents(deserialize(GetEventResponse, { events: [event], ...sideLists }));
  if (!first) throw new Error('No shift');
  return new EventTexts(first, createLocalization(readLocalizationFormats()));
}

beforeAll(async () => {
  await startI18n('en');
  // Whoever looks is elsewhere.
  Settings.defaultZone = 'Asia/Tokyo';
});
afterAll(() => {
  Settings.defaultZone = 'system';
});

describe('the state of a shift', () => {
  const ofTwo = { answers: [{ status: 'needs_approval' }, { status: 'accepted' }] };
  const ofOne = { answers: [{ status: 'needs_approval' }, { status: 'refused' }] };
  const clocking = { paidDurationInM: 435 };

  it.each([
    ['REQUEST_INTERESTED', { request: ofOne }, 'Zoë is interested, approve?'],
    ['REQUEST_INTERESTED', { request: ofTwo }, '2 interested, view?'],
    ['PAID_DURATION', { clocking }, '7h 15m'],
    ['PAID_DURATION', {}, '0m'],
    ['IRREGULAR_CLOCKING', { clocking }, 'Irregular clocking - 7h 15m'],
    ['IRREGULAR', { clocking }, 'Irregular clocking - 7h 15m'],
    ['IRREGULAR_LOCATION', { clocking }, 'Clocked outside zone - 7h 15m'],
    [
      'SWAP_REQUEST_INTERESTED',
      { request: ofOne },
      'Zoë is interested, waiting for your final choice',
    ],
    [
      'SWAP_REQUEST_INTERESTED',
      { request: ofTwo },
      '2 shifts suggested, waiting for your final choice',
    ],
    ['SWAP_REQUEST_INTERESTED_MANAGER', {}, 'Zoë is interested, waiting for choice'],
    ['REPLACEMENT_REQUEST_FOUND', {}, 'Replace Zoë'],
    [
      'MARKET_REQUEST_PENDING',
      { marketRequest: { applicationIds: ['a'] } },
      '1 interested candidate(s)',
    ],
    ['MARKET_REQUEST_LOOKING', {}, 'Looking for candidates'],
    ['WORKING', {}, 'Working'],
    ['SOMETHING_NEW', {}, undefined],
    [null, {}, undefined],
  ])('%s with %j reads %j', (text, event, expected) => {
    expect(textsOf({ ...event, uiProperties: { text, args: { name: 'Zoë' } } }).status).toBe(
      expected,
    );
  });

  it.each([
    ['MARKET_REQUEST_PENDING', 'active', '2 interested candidate(s)'],
    ['MARKET_REQUEST_LOOKING', 'active', 'Looking for candidates'],
    ['MARKET_REQUEST_LOOKING', 'inactive', undefined],
    ['WORKING', 'active', undefined],
  ])('%s on the job portal, %s, reads %j', (marketText, status, expected) => {
    const marketRequest = { status, applicationIds: ['a', 'b'] };
    expect(textsOf({ marketRequest, uiProperties: { marketText } }).marketStatus).toBe(expected);
  });
});

describe('the hours of a shift listed under a day', () => {
  const zone = 'America/Toronto';
  const at = (iso: string) => DateTime.fromISO(iso, { zone }).toMillis();

  it.each([
    ['by day', '2025-06-01', '2025-06-01T08:00', '2025-06-01T16:00', '8:00 - 16:00 (8h)'],
    ['until midnight', '2025-06-01', '2025-06-01T16:00', '2025-06-02T00:00', '16:00 - 0:00 (8h)'],
    [
      'over midnight',
      '2025-06-01',
      '2025-06-01T22:00',
      '2025-06-02T06:00',
      '22:00 - Mon 6:00 (8h)',
    ],
    [
      'the day after',
      '2025-06-02',
      '2025-06-01T22:00',
      '2025-06-02T06:00',
      'Sun 22:00 - 6:00 (8h)',
    ],
    ['an hour more', '2025-11-01', '2025-11-01T22:00', '2025-11-02T06:00', '22:00 - Sun 6:00 (9h)'],
    ['an hour less', '2025-03-09', '2025-03-08T22:00', '2025-03-09T06:00', 'Sat 22:00 - 6:00 (7h)'],
    ['punched', '2025-06-01', '2025-06-01T08:00:50', '2025-06-01T16:00:10', '8:00 - 16:00 (8h)'],
    ['no end yet', '2025-06-01', '2025-06-01T08:00', undefined, '8:00 - ? (?)'],
  ])('%s', (_, day, start, end, expected) => {
    const texts = textsOf({ startsAt: at(start), endsAt: end && at(end), timeZone: zone });
    const date = DateTime.fromISO(day);
    const hours = texts.getHours(!texts.startsOn(date), !texts.endsOn(date));
    expect(`${hours} ${texts.duration}`).toBe(expected);
  });
});

it('names the place as far as it is known and wanted', () => {
  const event = { teamId: 't', skillId: 's', locationId: 'l', subLocationId: 'r' };
  const lists = {
    teams: [{ _id: 't', names: { en: 'Nights' } }],
    skills: [{ _id: 's', names: { en: 'Nurse' }, abbrev: 'RN' }],
    locations: [{ _id: 'l', locData: { name: 'Harbour' } }],
    subLocations: [{ _id: 'r', names: { en: 'Room 4' } }],
  };
  expect(textsOf(event, lists).getPlace(true, true)).toBe('Nights - RN - Harbour - Room 4');
  expect(textsOf(event, lists).getPlace(false, false)).toBe('RN - Harbour');
  expect(textsOf({ ...event, skillId: null }, lists).getPlace(false, false)).toBe('Harbour');
});

it('tells who did what, as far as people are known', () => {
  const at = Date.UTC(2025, 5, 10, 12);
  const byAna = { updatedAt: at, updatedByMemberId: 'ana' };
  const validated = { status: 'validated', validatedAt: at, validatedByMemberId: 'ana' };
  const locked = { locked: true, lockedAt: at, lockedByMemberId: 'ana' };
  const members = [{ _id: 'ana', fName: 'Ana', lName: 'Roy' }];
  const linesOf = (event: object) => textsOf(event, { members }).history;
  expect(
    linesOf({
      ...byAna,
      createdAt: at,
      createdByMemberId: 'gone',
      approvalState: { status: 'refused' },
      approvalUpdatedAt: at,
      approvalUpdatedByMemberId: 'ana',
      clocking: { ...validated, ...locked },
    }),
  ).toEqual([
    'Updated by Ana Roy on Jun 10, 2025, 21:00',
    'Shift refused by Ana Roy on Jun 10, 2025, 21:00',
    'Time clock validated by Ana Roy on Jun 10, 2025, 21:00',
    'Time clock locked by Ana Roy on Jun 10, 2025, 21:00',
  ]);
  const decided = { requestApprovalAt: at, requestApprovalMemberId: 'ana' };
  const ask = (status: string) => ({ ...decided, request: { approvalState: { status } } });
  expect(linesOf(ask('refused'))).toEqual(['Request refused by Ana Roy on Jun 10, 2025, 21:00']);
  // Asked anew.
  expect(linesOf(ask('needs_approval'))).toEqual([]);
  expect(linesOf({ clocking: { status: 'validated', locked: true } })).toEqual([
    'Time clock validated by the smart clocking',
  ]);
});
