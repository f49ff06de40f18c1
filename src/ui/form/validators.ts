import type { ValidationErrors } from '@/model/validation/errors';
import { EMAIL_REGEXP } from '@/model/validation/patterns';
import { isPhoneNumber } from '@/model/formatting/phoneNumbers';

type Optional<T> = T | null | undefined;
type Result = ValidationErrors | undefined;

export const phoneNumberValidator = (value: Optional<string>): Result =>
  !value || isPhoneNumber(value) ? undefined : { phone: true };

/** A user name is an email address or a phone number. */
export const usernameValidator = (value: Optional<string>): Result =>
  !value || EMAIL_REGEXP.test(value) || isPhoneNumber(value) ? undefined : { username: true };

type Recurrence = { options: { count?: Optional<number>; until?: Optional<Date> } };

/** Refuses a recurrence without end. */
export const rruleHaveMustDurationValidator = (rule: Optional<Recurrence>): Result =>
  !rule || rule.options.count || rule.options.until ? undefined : { rruleEmptyUntil: true };

/** For a pair of wages, of which one may be missing. */
export function marketHourlyWagesValidator(range: Optional<readonly Optional<number>[]>): Result {
  const [minimum, maximum] = range ?? [];
  const isValid = range?.some(Boolean) && !(minimum && maximum && maximum < minimum);
  return isValid ? undefined : { range: { range } };
}
