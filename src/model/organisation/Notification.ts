/*
 * Describes an entry in a person's notification list: its texts, its family, the screen it leads
 * to and how far it has been viewed. The category and the destination are set independently, and
 * objectId tells which record the screen is about. Viewing runs from NEW through SEEN to READ, and
 * only the last step ends the unread state.
 */
import type { DateTime } from 'luxon';
import type { NotificationType } from './NotificationType';
import { readInstant } from '../time/instants';

export enum NotificationViewStatus {
  NEW = 'NEW',
  /** Seen in the list, not opened. */
  SEEN = 'SEEN',
  READ = 'READ',
}

/** The family of a notification, which has an icon of its own. */
export enum NotificationCategory {
  ANNOUNCEMENT = 'ANNOUNCEMENT',
  APPLICATIONS = 'APPLICATIONS',
  AVAILABILITY = 'AVAILABILITY',
  BUDGET = 'BUDGET',
  CHAT = 'CHAT',
  EVENTS = 'EVENTS',
  FORM = 'FORM',
  GROUP_MODULE = 'GROUP_MODULE',
  INVITATIONS = 'INVITATIONS',
  LEAVE_REQUESTS = 'LEAVE_REQUESTS',
  PROFILES = 'PROFILES',
  PUNCH = 'PUNCH',
  REMINDERS = 'REMINDERS',
  REPLACEMENTS_SWAPS = 'REPLACEMENTS_SWAPS',
  SETTINGS = 'SETTINGS',
  STANDBY = 'STANDBY',
  TIMESHEETS = 'TIMESHEETS',
}

/** The screen that a notification opens. */
export enum NotificationDestination {
  ANNOUNCEMENT = 'ANNOUNCEMENT',
  ASSIGNMENT_TO_APPROVE = 'ASSIGNMENT_TO_APPROVE',
  BUDGET = 'BUDGET',
  CANDIDATE = 'CANDIDATE',
  CANDIDATES = 'CANDIDATES',
  CHAT = 'CHAT',
  CHAT_LIST = 'CHAT_LIST',
  COMPANY_SETTINGS = 'COMPANY_SETTINGS',
  DASHBOARD = 'DASHBOARD',
  DATE_AVAILABILITY = 'DATE_AVAILABILITY',
  DAY_AVAILABILITY = 'DAY_AVAILABILITY',
  EMPLOYEE_LIST = 'EMPLOYEE_LIST',
  EVENTS_TO_EXPIRE = 'EVENTS_TO_EXPIRE',
  EVENT_DETAIL = 'EVENT_DETAIL',
  FORGOT_PASSWORD = 'FORGOT_PASSWORD',
  GROUP_MODULE_SETTINGS = 'GROUP_MODULE_SETTINGS',
  LEAVE_REQUESTS = 'LEAVE_REQUESTS',
  ONBOARDING = 'ONBOARDING',
  OPEN_SHIFTS = 'OPEN_SHIFTS',
  PROFILE = 'PROFILE',
  PROFILE_AVAILABILITIES = 'PROFILE_AVAILABILITIES',
  PUNCH = 'PUNCH',
  RECRUITMENT_PAGE = 'RECRUITMENT_PAGE',
  ROLE = 'ROLE',
  SCHEDULE_DAY = 'SCHEDULE_DAY',
  SCHEDULE_WEEK = 'SCHEDULE_WEEK',
  SHIFTS_TO_APPROVE = 'SHIFTS_TO_APPROVE',
  STANDBYSHIFT = 'STANDBYSHIFT',
  TEAM_SETTINGS = 'TEAM_SETTINGS',
  TIMESHEET = 'TIMESHEET',
  TIMESHEET_DETAIL = 'TIMESHEET_DETAIL',
}

export class Notification {
  _id!: string;
  type!: NotificationType;
  /**
   * Optional, unlike the category. Names such as BUDGET, CHAT and PUNCH occur in both enums, but
   * TypeScript does not accept a member of one where the other is expected.
   */
  destination?: NotificationDestination;
  category!: NotificationCategory;
  /** The shift, member or request that it is about. */
  objectId?: string;
  /** Absent counts as new. */
  viewStatus?: NotificationViewStatus;
  texts!: { title: string; body: string };
  createdAt!: number;

  get createdAtDateTime(): DateTime {
    // The creation time is a required field, so this getter promises a DateTime and callers need
    // no check for undefined.
    return readInstant(this.createdAt);
  }

  get isUnread(): boolean {
    // Compares with READ alone, so NEW, SEEN and an absent status all count as unread. A counter
    // built on this does not fall when the list is merely looked at.
    return this.viewStatus !== NotificationViewStatus.READ;
  }

  /** On this copy only; the service is not told. */
  setToRead(): void {
    // Makes isUnread false at once, whatever the status was before; calling it again changes
    // nothing.
    this.viewStatus = NotificationViewStatus.READ;
  }
}
