import { DateTime } from 'luxon';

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
    return [this.fName, this.lName].map((name) => name?.charAt(0).toUpperCase() ?? '').join('');
  }

  get fullName(): string {
    return `${this.fName} ${this.lName}`;
  }
}
