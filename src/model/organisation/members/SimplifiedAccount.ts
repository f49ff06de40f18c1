import type { AccountMfa } from '@/model/account/Account';
import { fullNameOf } from '../personNames';

/** The light copy of an account that members carry. */
export class SimplifiedAccount {
  _id!: string;
  fName!: string;
  lName!: string;
  mfa?: AccountMfa;

  get fullName(): string {
    return fullNameOf(this);
  }

  get mfaEnabled(): boolean {
    return this.mfa?.configs?.[0]?.validated ?? false;
  }
}
