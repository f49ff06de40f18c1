const LOCAL_PART = "[\\w!#$%&'*+/=?^`{|}~-]+";
const DOMAIN_LABEL = '[A-Za-z\\d](?:[A-Za-z\\d-]{0,61}[A-Za-z\\d])?';

/** Finds an address anywhere in a text. */
export const EMAIL_REGEXP = new RegExp(
  `(?=.{1,254}$)(?=.{1,64}@)${LOCAL_PART}(?:\\.${LOCAL_PART})*@` +
    `(?:${DOMAIN_LABEL}\\.)+[A-Za-z]{2,}(?![\\w-]|\\.\\w)`,
);

export const PHONE_REGEXP = /^\+?\(?\d{3}\)?[-\s.]?\d{3}[-\s.]?\d{4,6}$/im;
export const NUMBER_REGEX = /^-?\d+[.,]?\d*$/;

export const LOWERCASE_REGEX = /[a-z]/;
export const UPPERCASE_REGEX = /[A-Z]/;
export const DIGIT_REGEX = /\d/;

const SYMBOLS = '!@#$%^&*()_+\\-=\\[\\]{};\':"\\\\|,.<>/?~\\s';
export const SYMBOL_REGEX = new RegExp(`[${SYMBOLS}]`);

/** At least 8 letters, digits and symbols, one of each kind among them. */
export const SOC2_PASSWORD_REGEX =
  `^(?=[^a-z]*[a-z])(?=[^A-Z]*[A-Z])(?=\\D*\\d)(?=[A-Za-z\\d]*[${SYMBOLS}])` +
  `[A-Za-z\\d${SYMBOLS}]{8,}$`;
