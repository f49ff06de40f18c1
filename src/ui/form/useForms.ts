import { i18n } from '@/i18n/i18n';
import { type MessageHandlers, ValidatorsBuilder } from '@/model/validation/ValidatorsBuilder';

const { t } = i18n;
const BYTES_IN_MB = 1024 * 1024;

const messages = (): MessageHandlers => ({
  required: t('validationErrors.required'),
  requiredTrue: t('validationErrors.requiredTrue'),
  email: t('validationErrors.email'),
  phone: t('validationErrors.phone'),
  minlength: ({ requiredLength }) => t('validationErrors.minLength', { min: requiredLength }),
  maxlength: ({ requiredLength }) => t('validationErrors.maxLength', { max: requiredLength }),
  min: ({ min, allowEqual }) =>
    t(allowEqual ? 'validationErrors.min' : 'validationErrors.minNotEqual', { min }),
  max: ({ max }) => t('validationErrors.max', { max }),
  dateTime: t('validationErrors.date'),
  minDateTime: ({ minDateTime }) => t('validationErrors.minDate', { date: minDateTime }),
  maxDateTime: ({ maxDateTime }) => t('validationErrors.maxDate', { date: maxDateTime }),
  minDuration: ({ minDuration, allowEqual }) =>
    t(allowEqual ? 'validationErrors.minDuration' : 'validationErrors.minNotEqualDuration', {
      duration: minDuration,
    }),
  maxDuration: ({ maxDuration, allowEqual }) =>
    t(allowEqual ? 'validationErrors.maxDuration' : 'validationErrors.maxNotEqualDuration', {
      duration: maxDuration,
    }),
  maxFileSize: ({ size }) => t('validationErrors.maxFileSize', { size: size / BYTES_IN_MB }),
  fileExtension: ({ allowedExtensions }) =>
    t('validationErrors.fileExtension', { allowedExtensions }),
  fileType: t('validationErrors.fileType'),
  passwordMatch: t('validationErrors.passwordMatch'),
  passwordSOC2: t('validationErrors.passwordSOC2'),
  pattern: t('validationErrors.pattern'),
  rruleEmptyUntil: t('validationErrors.rruleEmptyUntil'),
  range: t('validationErrors.range'),
});

function getPartialFormValues<Values extends object, Key extends keyof Values>(
  values: Values,
  keys: readonly Key[],
): Pick<Values, Key> {
  return Object.fromEntries(keys.map((key) => [key, values[key]])) as Pick<Values, Key>;
}

/** What a form needs to check its values with the app's own error messages. */
export const useForms = () => ({
  validatorsBuilder: new ValidatorsBuilder(messages()),
  getPartialFormValues,
});
