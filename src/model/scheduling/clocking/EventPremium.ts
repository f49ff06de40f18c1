import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';

/** What `calculationAmount` of a premium means. */
export enum PremiumCalculationType {
  /** Money, once. */
  AMOUNT = 'AMOUNT',
  /** Hours added to the worked ones. */
  HOURS = 'HOURS',
  /** A factor on the worked hours. */
  HOURLY_MULTIPLIER = 'HOURLY_MULTIPLIER',
  /** Money for each hour. */
  HOURLY_BONUS = 'HOURLY_BONUS',
}

/** A premium as applied to a shift. */
export class EventPremium extends LocalizedEntity {
  /** Absent for a premium made for this shift alone. */
  _id?: string;
  code?: string;
  calculationType!: PremiumCalculationType;
  calculationAmount!: number;
  membersIds?: string[];
  locked?: boolean;
  /** Added by hand instead of by a rule. */
  adHoc?: boolean;
  paidAmount?: number;
  plannedPaidAmount?: number;
  /** In milliseconds. */
  paidDuration?: number;

  get canBeUpdated(): boolean {
    return (
      !!this.adHoc ||
      this.calculationType === PremiumCalculationType.HOURS ||
      this.calculationType === PremiumCalculationType.AMOUNT
    );
  }
}
