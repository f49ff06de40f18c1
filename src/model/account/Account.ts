import { DateTime } from 'luxon';
import { fullNameOf, initialsOf } from '@/model/organisation/personNames';

export enum ChallengeType {
  EMAIL = 'EMAIL',
  SMS = 'SMS',
}

export type ChallengeConfig = { type: ChallengeType; validated: boolean };

export type AccountMfa = { configs?: ChallengeConfig[] };

/** One person's account, shared by that person's memberships of several companies. */
export class Account {
  _id!: string;
  fName!: string;
  lName!: string;
  email!: string;
  phone!: string;
  phoneE164!: string;
  /** False when the account signs in through the identity provider it joined with. */
  hasPassword!: boolean;
  mfa!: AccountMfa;
  emailValidatedAt?: number;

  get emailValidatedAtDateTime(): DateTime | undefined {
    return this.emailValidatedAt == null ? undefined : DateTime.fromMillis(this.emailValidatedAt);
  }

  get isEmailValidated(): boolean {
    return this.emailValidatedAt != null;
  }

  get nameInitials(): string {
    return initialsOf(this);
  }

  get fullName(): string {
    return fullNameOf(this);
  }
}
