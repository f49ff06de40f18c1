/*
 * Keeps a company's settings and works out from them how its week is laid out, whether people
 * punch in, and which integrations have entries. The week rests on one value: isoStartOfWeekDay
 * turns the stored day into ISO numbering, and both the day lists and startOfWeekFromDateTime
 * build on it. The getters cache nothing, so a changed setting shows at the next read.
 */
import type { DateTime } from 'luxon';
import type { ScheduleShiftOverTwoDaysDisplay } from '../scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { toDateTime } from '../time/instants';
import { ISO_WEEK_DAY_MAP, toSundayFirstWeekday } from '../time/weekdays';
import { LocalizedEntity } from './LocalizedEntity';

export enum GroupFeatureFlag {
  PRESCREENING_QUESTIONS = 'PRESCREENING_QUESTIONS',
  REPORTS = 'REPORTS',
  INTEGRATION_QUICKBOOKS = 'INTEGRATION_QUICKBOOKS',
  HIDE_UNDEFINED_MEMBER_CUSTOM_FIELDS = 'HIDE_UNDEFINED_MEMBER_CUSTOM_FIELDS',
}

export type MfaSettings = { enabled: boolean };

/** A company, with its settings. */
export class Group extends LocalizedEntity {
  _id!: string;
  /** The languages in which names fall back, the best first. */
  preferredLocales?: string[];
  /** Patterns of the date library, such as "h:mm a". */
  timeFormat?: string;
  shortDateFormat?: string;
  timeZone?: string;
  /** 0 is Sunday. */
  startOfWeek?: number;
  createdAt?: number;
  /** The owner's account. */
  masterAccountId!: string;
  bigData!: boolean;
  hideMemberList!: boolean;
  supportSMS!: boolean;
  enforceSMSNotifications!: boolean;
  mfaSettings?: MfaSettings;
  clockingSettings?: { enabled: boolean; mobileEnabled: boolean; pictureRequired: boolean };
  budgetSettings?: { enabled: boolean };
  eventLocationOptional!: boolean;
  employeesCanSeeOpenShiftCount!: boolean;
  /** The kinds of shift that the company uses. */
  supportedEventTypes?: number[];
  defaultShiftOverTwoDaysDisplay?: ScheduleShiftOverTwoDaysDisplay;
  defaultShowTeamNameInDashboard?: boolean;
  qjr!: boolean;
  qjrValidated!: boolean;
  qjrUnsolicitedApplicationsDisabled!: boolean;
  integrations?: { banks?: unknown[]; members?: unknown[] };

  /** The company's own languages are those in which its name falls back. */
  override getLocalizedName(language: string, preferredLocales = this.preferredLocales): string {
    // A list given by the caller replaces the company's own; leaving it out or passing undefined
    // selects the company's.
    return super.getLocalizedName(language, preferredLocales);
  }

  /** 1 is Monday, 7 Sunday. */
  get isoStartOfWeekDay(): number {
    // The null test lets 0, a Sunday, through to the map. A missing day, or one the map does not
    // hold, makes the week start on Monday.
    return (this.startOfWeek != null && ISO_WEEK_DAY_MAP[this.startOfWeek]) || 1;
  }

  get isoWeekDaysList(): number[] {
    // The remainder wraps the week round after Sunday: a start of 7 gives 7, 1, 2, 3, 4, 5, 6.
    return Array.from({ length: 7 }, (_, day) => ((this.isoStartOfWeekDay - 1 + day) % 7) + 1);
  }

  get weekDaysList(): number[] {
    return this.isoWeekDaysList.map(toSundayFirstWeekday);
  }

  get usesPunch(): boolean {
    return !!(this.clockingSettings?.enabled || this.clockingSettings?.mobileEnabled);
  }

  get requiresEmployeeCode(): boolean {
    return !!this.integrations?.members?.length;
  }

  get hasLeaveIntegration(): boolean {
    return !!this.integrations?.banks?.length;
  }

  get createdAtDateTime(): DateTime | undefined {
    return toDateTime(this.createdAt);
  }

  startOfWeekFromDateTime(dateTime: DateTime): DateTime {
    // Adding 7 keeps the remainder from going negative, which would move the date forward. With a
    // week from Sunday (7), a Wednesday (3) gives (3 - 7 + 7) % 7 = 3 days back.
    const daysIntoWeek = (dateTime.weekday - this.isoStartOfWeekDay + 7) % 7;
    return dateTime.minus({ days: daysIntoWeek }).startOf('day');
  }
}
