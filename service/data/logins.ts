import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { type Account, ChallengeType } from '@/core/api/Account';
import type { Json } from '../frame/Json';
import { perWorld, type World } from '../frame/World';
import { accountIdOf, emailOf, people } from './people';

/** The password of every account at first. */
export const PASSWORD = 'Early-5am';
/** No message leaves this service, so every code that it would send is this one. */
export const CODE = '123456';

export type Login = {
  account: Json<Account>;
  password: string;
  wrongPasswords: number;
  /** Whether a code was sent with which a new password can be set. */
  canReset: boolean;
  /** What the person is asked for once the password is right. */
  asksFor?: 'setup' | 'code';
};

export const loginsOf = perWorld((): Login[] =>
  people.map((person) => ({
    account: {
      _id: accountIdOf(person),
      fName: person.fName,
      lName: person.lName,
      email: emailOf(person),
      phone: person.phone,
      phoneE164: person.phone,
      hasPassword: true,
      mfa:
        person.asksFor === 'code'
          ? { configs: [{ type: ChallengeType.EMAIL, validated: true }] }
          : {},
      emailValidatedAt: Date.parse('2024-01-15'),
    },
    password: PASSWORD,
    wrongPasswords: 0,
    canReset: false,
    asksFor: person.asksFor,
  })),
);

export const toE164 = (phone: string) => parsePhoneNumberFromString(phone, 'CA')?.number;

/** Finds an account by what a person types: an e-mail address or a phone number. */
export function findLogin(world: World, userName: string): Login | undefined {
  const email = userName.trim().toLowerCase();
  const phone = toE164(userName);
  return loginsOf(world).find(
    ({ account }) => account.email === email || (phone && account.phoneE164 === phone),
  );
}
