/*
 * Runs validateLogin over a table of user names and passwords and compares only the names of the
 * fields in error, in order, so the wording of the messages stays untested.
 */
import { loadPhoneNumbers } from '@/model/formatting/phoneNumbers';
import { validateLogin } from './validateLogin';

beforeAll(loadPhoneNumbers);

it.each([
  ['liam@lafleur.example', 'secret', []],
  [' liam@lafleur.example', 'secret', []],
  [' 514 555-0106', 'secret', []],
  ['liam@lafleur', 'secret', ['emailOrPhone']],
  ['555-0106', 'secret', ['emailOrPhone']],
  ['', '', ['emailOrPhone']],
  ['liam@lafleur.example', '', ['password']],
])('finds in "%s" with the password "%s" the errors %j', (emailOrPhone, password, fields) => {
  expect(Object.keys(validateLogin({ emailOrPhone, password }))).toEqual(fields);
});
