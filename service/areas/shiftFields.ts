import { PremiumCalculationType } from '@/model/scheduling/clocking/EventPremium';
import { BreakType } from '@/model/scheduling/event/Break';
import { EventType } from '@/model/scheduling/event/EventType';
import { oneOf, orNull } from '../frame/fields';

/** How far a change of a recurring shift reaches. */
export const scopeFields = {
  'andTheFollowing?': 'boolean',
  'all?': 'boolean',
  'toDate?': 'number',
} as const;

export const premiumFields = {
  '_id?': 'string',
  names: 'unknown',
  'code?': 'string',
  calculationType: oneOf(...Object.values(PremiumCalculationType)),
  calculationAmount: 'number',
  'membersIds?': ['string'],
  'locked?': 'boolean',
  'adHoc?': 'boolean',
  'paidAmount?': 'number',
  'plannedPaidAmount?': 'number',
  'paidDuration?': 'number',
} as const;

const taskFields = {
  _id: 'string',
  names: 'unknown',
  'descriptions?': 'unknown',
  'attachments?': [{ name: 'string', path: 'string' }],
  'expectedDurationInM?': 'number',
  'createdByMemberId?': 'string',
  createdAt: 'number',
  'taskListId?': 'string',
} as const;

const breakFields = {
  duration: 'number',
  'startInM?': 'number',
  type: oneOf(...Object.values(BreakType)),
  isPaying: 'boolean',
} as const;

const marketFields = {
  'recurrenceEndsAt?': 'number',
  'hourlyWages?': ['number'],
  'positionDescriptions?': 'unknown',
} as const;

const settingsFields = {
  breakPeriodInM: 'number',
  'breakPeriodStartInM?': 'number',
  'extraPaidTimeInM?': 'number',
  paidBreaks: [breakFields],
  'invitationRuleId?': 'string',
  'minimumRating?': 'number',
  'subsApproval?': 'boolean',
} as const;

/** What a new shift is made of. */
export const createFields = {
  type: oneOf(EventType.Shift, EventType.Replacement),
  startsAt: 'number',
  endsAt: 'number',
  timeZone: 'string',
  'teamId?': 'string',
  'skillId?': 'string',
  'locationId?': 'string',
  'subLocationId?': 'string',
  'rrule?': 'string',
  'note?': 'string',
  'internalNote?': 'string',
  hideEndsAt: 'boolean',
  isDraft: 'boolean',
  isStandby: 'boolean',
  standbyExpireInM: orNull('number'),
  openShiftCount: 'number',
  memberIds: ['string'],
  excludedMemberIds: ['string'],
  extraMemberIds: ['string'],
  prefMemberIds: ['string'],
  prefRespTimeInM: 'number',
  'toReplaceMemberId?': 'string',
  'publish?': { internal: 'boolean', external: 'boolean' },
  'marketSettings?': marketFields,
  'premiums?': [premiumFields],
  'tasks?': [taskFields],
  qualifications: [{ _id: 'string' }],
  settings: settingsFields,
  clockingSettings: 'unknown',
} as const;

/** What can be changed of a shift. */
export const editFields = {
  'startsAt?': 'number',
  'endsAt?': 'number',
  'timeZone?': 'string',
  'teamId?': 'string',
  'skillId?': 'string',
  'locationId?': 'string',
  'subLocationId?': 'string',
  'rrule?': orNull('string'),
  'note?': 'string',
  'internalNote?': 'string',
  'hideEndsAt?': 'boolean',
  'isDraft?': 'boolean',
  'isStandby?': 'boolean',
  'standbyExpireInM?': 'number',
  'openShiftCount?': 'number',
  'excludedMemberIds?': ['string'],
  'extraMemberIds?': ['string'],
  'memberIds?': orNull(['string']),
  'marketSettings?': orNull(marketFields),
  'premiums?': [premiumFields],
  'tasks?': [taskFields],
  'qualifications?': [{ _id: 'string' }],
  'settings?': settingsFields,
} as const;
