import type { DateTime, Duration } from 'luxon';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import { readRecurrenceRule } from '@/model/time/recurrence/readRecurrenceRule';
import type { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import { readInstant } from '@/model/time/instants';

export enum MarketEventType {
  SHIFT = 'SHIFT',
  /** A person applied to the company, not to a shift. */
  UNSOLICITED = 'UNSOLICITED',
  UNSCHEDULED = 'UNSCHEDULED',
}

/** What the service calls a company's first workplace, which tells people nothing. */
const DEFAULT_LOCATION_NAMES = [
  'Main workplace',
  'Lieu de travail principal',
  'Principal lugar de trabajo',
];

/** A shift as published on the job portal. */
export class MarketEvent {
  /** That of the shift's market request. */
  _id!: string;
  type = MarketEventType.SHIFT;
  startsAt?: number;
  endsAt?: number;
  timeZone!: string;
  createdAt!: number;
  rrule?: string;
  locationName!: string;
  companyNames?: LocalizedNames;
  positionNames?: LocalizedNames;
  /** Goes back as it came when the publication is edited. */
  positionDescriptions?: unknown;
  /** A fixed wage, or the lowest and the highest. */
  hourlyWages?: number[];
  locationLogo?: string;
  companyLogo?: string;
  preselectionQuestionnaire?: { questionnaireId: string };

  get startsAtDateTime(): DateTime | undefined {
    return this.inOwnZone(this.startsAt);
  }

  get endsAtDateTime(): DateTime | undefined {
    return this.inOwnZone(this.endsAt);
  }

  get createdAtDateTime(): DateTime {
    return readInstant(this.createdAt, this.timeZone);
  }

  get duration(): Duration | undefined {
    const { startsAtDateTime, endsAtDateTime } = this;
    return startsAtDateTime && endsAtDateTime?.diff(startsAtDateTime);
  }

  get recurrenceRule(): RRuleExtended | null {
    return readRecurrenceRule(this.rrule);
  }

  get marketEventLogoUrl(): string | undefined {
    return this.locationLogo ?? this.companyLogo;
  }

  get isDefaultLocation(): boolean {
    const names = [...DEFAULT_LOCATION_NAMES, ...Object.values(this.companyNames ?? {})];
    return names.includes(this.locationName);
  }

  private inOwnZone(ms: number | null | undefined): DateTime | undefined {
    return ms == null ? undefined : readInstant(ms, this.timeZone);
  }
}
