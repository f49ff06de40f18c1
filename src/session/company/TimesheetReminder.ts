/*
 * Reads from a single number whether a reminder goes out by push, by email or by both.
 */
import { ComChannels } from '@/model/account/notificationSettings';

export enum TimesheetReminderFrequency {
  EVERY_WEEK = 1,
  EVERY_TWO_WEEK = 2,
}

export class TimesheetReminder {
  /** A sum of `ComChannels`. */
  comChannels!: number;

  get isPushCom(): boolean {
    const { PUSH_CHANNEL_FLAG, EMAIL_CHANNEL_FLAG } = ComChannels;
    return [PUSH_CHANNEL_FLAG, PUSH_CHANNEL_FLAG + EMAIL_CHANNEL_FLAG].includes(this.comChannels);
  }

  /**
   * Relies on the email flag being greater than the push flag.
   */
  get isEmailCom(): boolean {
    return this.comChannels >= ComChannels.EMAIL_CHANNEL_FLAG;
  }
}
