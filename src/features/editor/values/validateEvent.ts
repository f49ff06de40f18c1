import {
  type MarketSalaryValues,
  validateMarketSalary,
} from '@/features/shifts/market/marketSalary';
import { Validators } from '@/model/validation/Validators';
import type { ValidatorsBuilder } from '@/model/validation/ValidatorsBuilder';
import { toRuleDate } from '@/model/time/recurrence/rRuleDays';
import { SHORT_TIME_FORMAT } from '@/model/time/units';
import type { FormErrors } from '@/ui/form/fieldError';
import { rruleHaveMustDurationValidator } from '@/ui/form/validators';
import { isSameValue } from '@/ui/form/isSameValue';
import {
  EventManageFormMode,
  type EventManageFormValues,
  MAX_NUMBER_OF_EMPLOYEES,
  MIN_NUMBER_OF_EMPLOYEES,
  NOTE_MAX_LENGTH,
} from './EventManageFormValues';

const { CREATE_ASSIGNATION, CREATE_OPEN, EDIT } = EventManageFormMode;
const SHORTEST_IN_M = 15;

export interface Conditions {
  requiresLocation: boolean;
  /** Whether the member may create shifts for the team: others see fewer fields. */
  canCreate: boolean;
  /** What an edited shift started with. */
  stored?: EventManageFormValues;
  /** Whether the edited shift is a draft that nobody has: only then its number can change. */
  isOpenDraft?: boolean;
  hasPortal: boolean;
  /** How the company writes times. */
  timeFormat?: string;
}

/** A series that ends before it starts has no shifts. */
function endOfSeries({ rrule, startsAt }: EventManageFormValues) {
  if (!rrule) return undefined;
  const { count, until } = rrule.options;
  return { options: { count, until: until && until >= toRuleDate(startsAt) ? until : undefined } };
}

/** Why the shift cannot be saved. A field that nobody sees stands in nobody's way. */
export function validateEvent(
  values: EventManageFormValues,
  builder: ValidatorsBuilder,
  { requiresLocation, canCreate, stored, isOpenDraft, hasPortal, timeFormat }: Conditions,
): FormErrors {
  const { required, min, max, maxLength, dateTime, minDateTime } = Validators;
  const { mode, startsAt, assignedMembers } = values;
  /** What was saved elsewhere by other rules, and stays. */
  const isKept = (...names: (keyof EventManageFormValues)[]) =>
    !!stored && names.every((name) => isSameValue(values[name], stored[name]));
  // The last shift of a stored series may well move past its end.
  const mustEnd = canCreate && !isKept('rrule') && (!stored || !!stored.rrule?.options.until);
  const isOffered =
    mode === CREATE_OPEN || (mode === EDIT && !!isOpenDraft && !assignedMembers.length);
  const isOnPortal = mode === CREATE_OPEN && values.external;
  const isCounted = isOffered && (values.internal || !hasPortal);
  const earliestEnd = isKept('startsAt', 'endsAt')
    ? startsAt
    : startsAt.plus({ minutes: SHORTEST_IN_M });
  // It is on the same day as the end that is refused.
  const dateAndTime = `DD, ${timeFormat || SHORT_TIME_FORMAT}`;
  const when = (isShown: boolean, ...validators: (typeof required)[]) =>
    isShown ? validators : [];
  const errors = builder.validate(
    { ...values, rrule: endOfSeries(values) },
    {
      assignedMembers: when(mode === CREATE_ASSIGNATION, required),
      startsAt: [required, dateTime],
      endsAt: [required, dateTime, minDateTime(earliestEnd, dateAndTime)],
      teamId: [required],
      skillId: [required],
      // Candidates have to know where to go.
      locationId: when(requiresLocation || (isOnPortal && !values.isDraft), required),
      rrule: mustEnd ? [rruleHaveMustDurationValidator] : [],
      numberOfEmployees: when(
        isCounted,
        required,
        min(MIN_NUMBER_OF_EMPLOYEES),
        max(MAX_NUMBER_OF_EMPLOYEES),
      ),
      note: when(!isKept('note'), maxLength(NOTE_MAX_LENGTH)),
      internalNote: when(canCreate && !isKept('internalNote'), maxLength(NOTE_MAX_LENGTH)),
    },
  );
  const market: MarketSalaryValues = values;
  return { ...errors, ...(isOnPortal && validateMarketSalary(market, builder)) };
}
