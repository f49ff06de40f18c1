import { randomUUID } from 'node:crypto';
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { type Account, ChallengeType } from '@/model/account/Account';
import type { Json } from '@/http/Json';
import { perWorld, type World } from '../frame/World';
import { accountIdOf, emailOf, people } from './people';

/** The password of every account at first. */
export const PASSWORD = 'Early-5am';
/** No message leaves this service, so every code that it would send is this one. */
export const CODE = '123456';

export type Login = {
  account: Json<Account>;
  password?: string;
  wrongPasswords: number;
  /** Whether a code was sent with which a new password can be set. */
  canReset: boolean;
  /** What the person is asked for once the password is right. */
  asksFor?: 'setup' | 'code';
};

export const toE164 = (phone: string) => parsePhoneNumberFromString(phone, 'CA')?.number;

type Person = Pick<Account, 'fName' | 'lName' | 'email' | 'phone'>;

/** An account without a password is signed in to through another provider. */
export const createLogin = (
  person: Person,
  password?: string,
  _id = `account-${randomUUID()}`,
): Login => ({
  account: {
    ...person,
    _id,
    phoneE164: toE164(person.phone) ?? '',
    hasPassword: password !== undefined,
    mfa: {},
  },
  password,
  wrongPasswords: 0,
  canReset: false,
});

export const loginsOf = perWorld((): Login[] =>
  people
    .filter(({ invited }) => invited !== 'without account')
    .map((person) => {
      const { fName, lName, phone } = person;
      const login = createLogin(
        { fName, lName, phone, email: emailOf(person) },
        PASSWORD,
        accountIdOf(person),
      );
      login.account.emailValidatedAt = Date.parse('2024-01-15');
      login.asksFor = person.asksFor;
      if (login.asksFor === 'code')
        login.account.mfa = { configs: [{ type: ChallengeType.EMAIL, validated: true }] };
      return login;
    }),
);

/** Finds an account by what a person types: an e-mail address or a phone number. */
export function findLogin(world: World, userName: string): Login | undefined {
  const email = userName.trim().toLowerCase();
  const phone = toE164(userName);
  return loginsOf(world).find(
    ({ account }) => account.email === email || (phone && account.phoneE164 === phone),
  );
}
