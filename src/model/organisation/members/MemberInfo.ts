import { DateTime } from 'luxon';

export type MemberInfoAddress = {
  line1?: string;
  line2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
};

/** What only the member and those with the right to it may see. */
export class MemberInfo {
  birthdayAt?: number;
  homeAddress?: MemberInfoAddress;
  primaryEmergencyContactName?: string;
  primaryEmergencyContactPhone?: string;
  primaryEmergencyContactNote?: string;
  secondaryEmergencyContactName?: string;
  secondaryEmergencyContactPhone?: string;
  secondaryEmergencyContactNote?: string;

  /** In UTC, in which it is stored: elsewhere it could fall on the day before. */
  get birthday(): DateTime | undefined {
    return this.birthdayAt ? DateTime.fromMillis(this.birthdayAt, { zone: 'utc' }) : undefined;
  }
}
