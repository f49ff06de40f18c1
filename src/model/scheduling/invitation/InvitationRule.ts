import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';

/** Whether everybody is invited by one rule or in phases of the company's own making. */
export enum InvitationPhaseMode {
  CLASSIC = 'CLASSIC',
  CUSTOM = 'CUSTOM',
}

/** By what the invited members are ordered. */
export enum InvitationSortProperty {
  NAME = 'name',
  CUSTOM = 'custom',
  SKILL_RATING = 'skillRating',
  EXPERIENCE = 'experience',
  HIRING_DATE = 'hiringDate',
  WORKING_HOURS = 'workingHours',
  BI_WEEKLY_WORKING_HOURS = 'biWeeklyWorkingHours',
}

/** How a company invites members to its open shifts. */
export class InvitationRule extends LocalizedEntity {
  _id!: string;
  /** From 0 to 10, twice the stars that screens show. */
  subsMinRating?: number;
  inviteSortProperty!: InvitationSortProperty;
  mode!: InvitationPhaseMode;
  customPhaseConditions?: unknown[];

  get isClassic(): boolean {
    return this.mode === InvitationPhaseMode.CLASSIC;
  }

  get isCustom(): boolean {
    return this.mode === InvitationPhaseMode.CUSTOM;
  }
}
