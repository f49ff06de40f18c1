import { DateTime } from 'luxon';
import { DisplayMarketSalaryOptions } from '@/features/shifts/market/marketSalary';
import { startI18n } from '@/i18n/i18n';
import { Member } from '@/model/organisation/Member';
import { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { useForms } from '@/ui/form/useForms';
import { EventManageFormMode, type EventManageFormValues } from './EventManageFormValues';
import { type Conditions, validateEvent } from './validateEvent';

beforeAll(() => startI18n('en'));

const { CREATE_ASSIGNATION, CREATE_OPEN, EDIT } = EventManageFormMode;
const startsAt = DateTime.fromISO('2025-06-04T09:00', { zone: 'America/Toronto' });
const rule = (text: string) => RRuleExtended.fromString(`FREQ=WEEKLY;BYDAY=WE${text}`);
const right = {
  mode: CREATE_OPEN,
  startsAt,
  endsAt: startsAt.plus({ minutes: 15 }),
  teamId: 'team',
  skillId: 'skill',
  locationId: 'place',
  assignedMembers: [],
  numberOfEmployees: 99,
  internal: true,
  external: false,
  displayMarketSalaryOption: DisplayMarketSalaryOptions.noDisplay,
  marketHourlyWages: { fixed: null, range: [] },
  rrule: rule(';UNTIL=20250604T235959Z'),
  note: 'a'.repeat(500),
  internalNote: '',
} as Partial<EventManageFormValues> as EventManageFormValues;
const foreign = { ...right, endsAt: startsAt, internalNote: 'a'.repeat(501) };
const required = 'The field is required.';
const endless = 'The recurrence rule must have a set duration';

it.each<[string, Partial<EventManageFormValues>, Partial<Conditions>, object]>([
  ['what is right', {}, {}, {}],
  ['no place', { teamId: undefined, skillId: '' }, {}, { teamId: required, skillId: required }],
  ['no location', { locationId: '' }, { requiresLocation: true }, { locationId: required }],
  [
    'no location for candidates to go to',
    { locationId: '', external: true },
    {},
    { locationId: required },
  ],
  ['a draft of the same', { locationId: '', external: true, isDraft: true }, {}, {}],
  ['nobody to work it', { mode: CREATE_ASSIGNATION }, {}, { assignedMembers: required }],
  [
    'ten minutes',
    { endsAt: startsAt.plus({ minutes: 10 }) },
    {},
    { endsAt: expect.stringContaining('Jun 4, 2025') as string },
  ],
  [
    'too many',
    { numberOfEmployees: 100 },
    {},
    { numberOfEmployees: expect.stringContaining('maximum of 99') as string },
  ],
  ['a number that nobody sees', { numberOfEmployees: null, mode: EDIT }, {}, {}],
  [
    'the number of a draft that nobody has',
    { numberOfEmployees: null, mode: EDIT },
    { isOpenDraft: true },
    { numberOfEmployees: required },
  ],
  [
    'the same once somebody was chosen for it',
    { numberOfEmployees: null, mode: EDIT, assignedMembers: [new Member()] },
    { isOpenDraft: true },
    {},
  ],
  [
    'a number of those who are not asked',
    { numberOfEmployees: null, internal: false },
    { hasPortal: true },
    {},
  ],
  ['a series without end', { rrule: rule('') }, {}, { rrule: endless }],
  [
    'a series that ends before it starts',
    { rrule: rule(';UNTIL=20250603T235959Z') },
    {},
    { rrule: endless },
  ],
  [
    'a stored series that never had an end',
    { rrule: rule('') },
    { stored: { ...right, rrule: rule('') } },
    {},
  ],
  [
    'the last of a stored series, on a day after its end',
    { rrule: rule(';UNTIL=20250603T235959Z') },
    { stored: { ...right, rrule: rule(';UNTIL=20250603T235959Z') } },
    {},
  ],
  [
    'a new note for a shift that was saved elsewhere by other rules',
    { ...foreign, note: 'New' },
    { stored: foreign },
    {},
  ],
  [
    'an end that comes too soon',
    { endsAt: startsAt.plus({ minutes: 14 }) },
    { timeFormat: 'h:mm a' },
    { endsAt: expect.stringContaining('Jun 4, 2025, 9:15 AM') as string },
  ],
  [
    'a long note, and one that only others see',
    { note: 'a'.repeat(501), internalNote: 'a'.repeat(501) },
    { canCreate: false },
    { note: expect.stringContaining('maximum of 500') as string },
  ],
  [
    'a wage that was not typed',
    {
      external: true,
      displayMarketSalaryOption: DisplayMarketSalaryOptions.range,
      marketHourlyWages: { fixed: null, range: [null, null] },
    },
    {},
    { marketHourlyWages: { range: required } },
  ],
])('%s', (_, changes, conditions, expected) => {
  const { validatorsBuilder } = useForms();
  const errors = validateEvent({ ...right, ...changes }, validatorsBuilder, {
    requiresLocation: false,
    canCreate: true,
    hasPortal: false,
    ...conditions,
  });
  expect(errors).toEqual(expected);
});
