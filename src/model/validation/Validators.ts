import { DateTime, type Duration } from 'luxon';
import { HEX_COLOR_REGEX } from '@/model/organisation/colors';
import type { ValidationErrors } from './errors';
import { EMAIL_REGEXP, SOC2_PASSWORD_REGEX } from './patterns';

type Result = ValidationErrors | undefined;
type Optional<T> = T | null | undefined;
type PickedFile = { name?: string; size?: number; type?: string };

const lengthOf = (value: unknown): number | undefined => (value as Optional<string>)?.length;

/** Absent, "" or an empty list. A number is never empty, not even 0. */
export const isEmptyInputValue = (value: unknown): boolean =>
  value == null || lengthOf(value) === 0;

const failsUnless = (isValid: boolean, errors: () => ValidationErrors): Result =>
  isValid ? undefined : errors();

const soc2Password = new RegExp(SOC2_PASSWORD_REGEX);

/** Unlike `test`, this starts at the beginning also for an expression that remembers its place. */
const matches = (value: unknown, expression: RegExp) =>
  String((value ?? '') as string).search(expression) >= 0;

export const Validators = {
  required: (value: unknown): Result =>
    failsUnless(!isEmptyInputValue(value), () => ({ required: true })),

  requiredTrue: (value: unknown): Result => failsUnless(value === true, () => ({ required: true })),

  dateTime: (value: unknown): Result =>
    failsUnless(isEmptyInputValue(value) || (DateTime.isDateTime(value) && value.isValid), () => ({
      dateTime: true,
    })),

  email: (value: unknown): Result =>
    failsUnless(isEmptyInputValue(value) || matches(value, EMAIL_REGEXP), () => ({ email: true })),

  passwordSOC2: (value: unknown): Result =>
    failsUnless(matches(value, soc2Password), () => ({ passwordSOC2: true })),

  /** For a list or a record of two ends. */
  rangeValidator: (value: unknown): Result => {
    const inOrder = (from: unknown, to: unknown) => !((to as number) < (from as number));
    const isRange = () => {
      if (Array.isArray(value)) return !value[0] || !value[1] || inOrder(value[0], value[1]);
      const { from, to } = value as { from?: unknown; to?: unknown };
      return from != null && to != null && inOrder(from, to);
    };
    return failsUnless(!!value && isRange(), () => ({ range: { range: value } }));
  },

  nullValidator: (): Result => undefined,

  min:
    (min: number, allowEqual = true) =>
    (actual: unknown): Result => {
      const number = parseFloat(String(actual));
      const isValid = isEmptyInputValue(min) || !(allowEqual ? number < min : number <= min);
      return failsUnless(isValid, () => ({ min: { min, actual, allowEqual } }));
    },

  max:
    (max: number) =>
    (actual: unknown): Result =>
      failsUnless(isEmptyInputValue(max) || !(parseFloat(String(actual)) > max), () => ({
        max: { max, actual },
      })),

  minDateTime:
    (limit: Optional<DateTime>, format = 'DD') =>
    (value: Optional<DateTime>): Result =>
      failsUnless(!limit || !value || !(value < limit), () => ({
        minDateTime: { minDateTime: limit?.toFormat(format) ?? '' },
      })),

  maxDateTime:
    (limit: Optional<DateTime>, format = 'DD') =>
    (value: Optional<DateTime>): Result =>
      failsUnless(!limit || !value || !(value > limit), () => ({
        maxDateTime: { maxDateTime: limit?.toFormat(format) ?? '' },
      })),

  minDuration:
    (limit: Optional<Duration>, allowEqual = true) =>
    (value: Optional<Duration>): Result =>
      failsUnless(!limit || !value || value > limit || (allowEqual && +value === +limit), () => ({
        minDuration: { minDuration: limit?.as('hours') ?? 0, allowEqual },
      })),

  maxDuration:
    (limit: Optional<Duration>, allowEqual = true) =>
    (value: Optional<Duration>): Result =>
      failsUnless(!limit || !value || value < limit || (allowEqual && +value === +limit), () => ({
        maxDuration: { maxDuration: limit?.as('hours') ?? 0, allowEqual },
      })),

  minLength:
    (requiredLength: number) =>
    (value: unknown): Result => {
      const actualLength = lengthOf(value) ?? 0;
      return failsUnless(!actualLength || actualLength >= requiredLength, () => ({
        minlength: { requiredLength, actualLength },
      }));
    },

  maxLength:
    (requiredLength: number) =>
    (value: unknown): Result => {
      const actualLength = lengthOf(value) ?? 0;
      return failsUnless(actualLength <= requiredLength, () => ({
        maxlength: { requiredLength, actualLength },
      }));
    },

  /** A text has to match the whole value, an expression finds its match anywhere. */
  pattern: (pattern?: string | RegExp): ((value: unknown) => Result) => {
    if (!pattern) return Validators.nullValidator;
    const anchored =
      typeof pattern === 'string' ? pattern.replace(/^\^?/, '^').replace(/\$?$/, '$') : undefined;
    const expression = anchored === undefined ? (pattern as RegExp) : new RegExp(anchored);
    return (value) =>
      failsUnless(isEmptyInputValue(value) || matches(value, expression), () => ({
        pattern: { requiredPattern: anchored ?? String(pattern), actualValue: value },
      }));
  },

  passwordMatch:
    (other: unknown) =>
    (value: unknown): Result =>
      failsUnless(value === other, () => ({ passwordMatch: true })),

  maxFileSize:
    (size: number) =>
    (file: Optional<PickedFile>): Result =>
      failsUnless(!file || !((file.size ?? 0) > size), () => ({
        maxFileSize: { size, actualValue: file?.size },
      })),

  fileExtension:
    (allowed: readonly string[]) =>
    (file: Optional<PickedFile>): Result => {
      const actualExtension = file?.name?.split('.').pop()?.toLowerCase() ?? '';
      return failsUnless(!file || allowed.includes(actualExtension), () => ({
        fileExtension: { allowedExtensions: allowed.join(', '), actualExtension },
      }));
    },

  fileType:
    (allowed: readonly string[]) =>
    (file: Optional<PickedFile>): Result =>
      failsUnless(!file || allowed.includes(file.type ?? ''), () => ({
        fileType: { allowedTypes: allowed.join(', '), actualType: file?.type },
      })),

  /** Each file on its own, not their sum. */
  fileListMaxSize:
    <T>(max: number, toFile: (item: T) => PickedFile = (item) => item as PickedFile) =>
    (items: Optional<readonly T[]>): Result => {
      const tooLarge = items?.map((item) => toFile(item).size ?? 0).find((size) => size > max);
      return failsUnless(tooLarge === undefined, () => ({
        fileListMaxSize: { max, actualValue: tooLarge },
      }));
    },

  hexColorValidator:
    () =>
    (value: unknown): Result =>
      failsUnless(matches(value, HEX_COLOR_REGEX), () => ({ hexColor: true })),
};
