import {
  type ErrorKey,
  type ErrorParameters,
  errorsKeys,
  isValidationErrors,
  type ValidationErrors,
  type Validator,
} from './errors';

/** The texts of the errors, ready or made from what the error tells. */
export type MessageHandlers = {
  [Key in ErrorKey]?: string | ((parameters: ErrorParameters[Key]) => string);
};

/** Texts that a form puts in the place of the usual ones, by error key. */
export type Messages = Record<string, string>;

/** Checks a list as a whole and each of its items. */
type ArrayRule = { _array: Schema; _validators: readonly Validator[] };

/** For each field a list of validators, the schema of a nested record, or the rule of a list. */
export type Schema = { readonly [field: string]: readonly Validator[] | ArrayRule | Schema };

/** The messages of the fields that are not valid, in the shape of the values. */
export type ValidationResult = {
  [field: string]: string | ValidationResult | (ValidationResult | undefined)[];
};

type ValidateOptions = {
  customErrorMessages?: Messages;
  /** By field; they go before the custom messages. */
  errorMessagesOverrides?: Record<string, Messages>;
};

const isArrayRule = (rule: ArrayRule | Schema): rule is ArrayRule =>
  Array.isArray(rule._validators);

const isEmpty = (result: object): boolean => Object.keys(result).length === 0;

export class ValidatorsBuilder {
  constructor(private readonly handlers: MessageHandlers) {}

  array(itemSchema: Schema, validators: readonly Validator[] = []): ArrayRule {
    return { _array: itemSchema, _validators: validators };
  }

  validate(
    values: object | null | undefined,
    schema: Schema,
    options: ValidateOptions = {},
  ): ValidationResult {
    const result: ValidationResult = {};
    if (!values) return result;
    for (const [field, rule] of Object.entries(schema)) {
      const value = (values as Record<string, unknown>)[field];
      const messages = {
        ...options.customErrorMessages,
        ...options.errorMessagesOverrides?.[field],
      };
      const error = this.validateField(value, rule, messages, options);
      if (error) result[field] = error;
    }
    return result;
  }

  validatePartial(
    values: object | null | undefined,
    fields: readonly string[],
    schema: Schema,
  ): ValidationResult {
    const rules = Object.entries(schema).filter(([field]) => fields.includes(field));
    return this.validate(values, Object.fromEntries(rules));
  }

  runValidators(
    value: unknown,
    validators: readonly Validator[],
    messages: Messages = {},
  ): string | undefined {
    const results = validators.map((validator) => validator(value as never));
    const errors = this.mergeErrors(results.filter(isValidationErrors));
    return errors && this.getErrorMessage(errors, messages);
  }

  mergeErrors(
    list: readonly (ValidationErrors | null | undefined)[],
  ): ValidationErrors | undefined {
    const merged: ValidationErrors = Object.assign({}, ...list);
    return isEmpty(merged) ? undefined : merged;
  }

  /**
   * A form's own text counts only for the first error; the usual ones follow the order of `errorsKeys`.
   * An error without any text is none.
   */
  getErrorMessage(errors: ValidationErrors, messages: Messages = {}): string | undefined {
    const [first = ''] = Object.keys(errors);
    if (messages[first]) return messages[first];
    const key = errorsKeys.find((name) => name in errors && this.handlers[name]);
    const handler = key && this.handlers[key];
    return typeof handler === 'function' ? handler(errors[key as ErrorKey] as never) : handler;
  }

  private validateField(
    value: unknown,
    rule: Schema[string],
    messages: Messages,
    options: ValidateOptions,
  ): ValidationResult[string] | undefined {
    if (Array.isArray(rule)) return this.runValidators(value, rule, messages);
    const fields = rule as ArrayRule | Schema;
    if (isArrayRule(fields) && Array.isArray(value)) {
      const error = this.runValidators(value, fields._validators, messages);
      if (error) return error;
      const items = value.map((item) => this.validate(item, fields._array, options));
      return items.every(isEmpty)
        ? undefined
        : items.map((item) => (isEmpty(item) ? undefined : item));
    }
    const nested = this.validate(value as object | null | undefined, fields as Schema, options);
    return isEmpty(nested) ? undefined : nested;
  }
}
