import type { DateTime } from 'luxon';
import { toDateTime } from '@/model/time/instants';

/** How far a member has come in proving phone number and e-mail address by codes. */
export class MemberAccess {
  phoneCodeExpiresAt?: number;
  emailCodeExpiresAt?: number;
  phoneValidatedAt?: number;
  emailValidatedAt?: number;

  get phoneCodeExpiresAtDateTime(): DateTime | undefined {
    return toDateTime(this.phoneCodeExpiresAt);
  }

  get emailCodeExpiresAtDateTime(): DateTime | undefined {
    return toDateTime(this.emailCodeExpiresAt);
  }

  get phoneValidatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.phoneValidatedAt);
  }

  get emailValidatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.emailValidatedAt);
  }
}
