/** What each kind of error tells about itself; `true` when there is nothing to tell. */
export type ErrorParameters = {
  required: true;
  requiredTrue: true;
  email: true;
  phone: true;
  minlength: { requiredLength: number; actualLength: number };
  maxlength: { requiredLength: number; actualLength: number };
  min: { min: number; actual: unknown; allowEqual: boolean };
  max: { max: number; actual: unknown };
  dateTime: true;
  fileExtension: { allowedExtensions: string; actualExtension: string };
  fileType: { allowedTypes: string; actualType?: string };
  minDateTime: { minDateTime: string };
  maxDateTime: { maxDateTime: string };
  /** In hours. */
  maxDuration: { maxDuration: number; allowEqual: boolean };
  minDuration: { minDuration: number; allowEqual: boolean };
  /** In bytes. */
  maxFileSize: { size: number; actualValue?: number };
  passwordMatch: true;
  pattern: { requiredPattern: string; actualValue: unknown };
  range: { range: unknown };
  rruleEmptyUntil: true;
  passwordSOC2: true;
};

export type ErrorKey = keyof ErrorParameters;

/** The order in which a field with several errors looks for its message. */
export const errorsKeys: readonly ErrorKey[] = [
  'required',
  'requiredTrue',
  'email',
  'phone',
  'minlength',
  'maxlength',
  'min',
  'max',
  'dateTime',
  'fileExtension',
  'fileType',
  'minDateTime',
  'maxDateTime',
  'maxDuration',
  'minDuration',
  'maxFileSize',
  'passwordMatch',
  'pattern',
  'range',
  'rruleEmptyUntil',
  'passwordSOC2',
];

/** The errors of one value by their keys. A form may add kinds of its own. */
export type ValidationErrors = Partial<ErrorParameters> & Record<string, unknown>;

/** Checks one value; nothing means that it is valid. */
export type Validator = (value: never) => ValidationErrors | null | undefined;

export const isValidationErrors = (value: unknown): value is ValidationErrors =>
  typeof value === 'object' && value !== null;
