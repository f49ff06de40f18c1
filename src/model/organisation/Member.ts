/*
 * Models people in a company at two levels of detail: a light record with names, teams and
 * account, and the full membership built on it. Roles are not stored as one value but follow from
 * the team lists and the admin flag. Times and durations are kept as numbers and turned into date
 * library objects when read. Wages, ratings and experience are looked up by skill id, each with
 * its own answer for a skill that has no entry.
 */
import type { DateTime, Duration } from 'luxon';
import { toDateTime, toDuration } from '../time/instants';
import { EntityStatus } from './EntityStatus';
import type { MemberFutureChanges } from './MemberFutureChanges';
import { fullNameOf, initialsOf } from './personNames';
import { roundNumber } from '../formatting/roundNumber';

export { EntityStatus as MemberStatus } from './EntityStatus';

export enum MemberGender {
  M = 'M',
  F = 'F',
  X = 'X',
  /** Prefers not to say. */
  P = 'P',
}

export enum DeactivatedMemberReason {
  DISMISSAL = 'dismissal',
  END_OF_CONTRACT = 'end_of_contract',
  LONG_TERM_ABSENCE = 'long_term_absence',
  SEASONAL = 'seasonal',
  VOLUNTARY_DEPARTURE = 'voluntary_departure',
  OTHER = 'other',
}

export class MemberActivity {
  lastActiveAt?: number;

  get lastActiveAtDateTime(): DateTime | undefined {
    // A time of 0 is handed on as undefined, so it counts as no activity and not as a moment in
    // 1970.
    return toDateTime(this.lastActiveAt || undefined);
  }
}

/** Hours by skill id: worked as the service counts them, and brought along from before. */
export class MemberExperience {
  hoursBySkill?: Record<string, number>;
  initialHoursBySkill?: Record<string, number>;
}

/** The light copy that other records carry. */
export class SimplifiedMember {
  _id!: string;
  fName!: string;
  lName!: string;
  /** Absent until the person has joined with an account. */
  accountId?: string;
  hiringDate?: number;
  managedTeamIds?: string[];
  supervisedTeamIds?: string[];
  teamIds?: string[];

  get fullName(): string {
    return fullNameOf(this);
  }

  get nameInitials(): string {
    return initialsOf(this);
  }

  get hasAccount(): boolean {
    return !!this.accountId;
  }

  get isManager(): boolean {
    // An empty list counts like a missing one: only a member with at least one managed team is a
    // manager.
    return !!this.managedTeamIds?.length;
  }

  get isSupervisor(): boolean {
    return !!this.supervisedTeamIds?.length;
  }

  get hiringDateDateTime(): DateTime | undefined {
    return toDateTime(this.hiringDate);
  }

  checkManagesMember(other: SimplifiedMember): boolean {
    return !!other.managedTeamIds?.some((id) => this.teamIds?.includes(id));
  }
}

/** A person's membership in a company. */
export class Member extends SimplifiedMember {
  /**
   * Pairs the fields that hold class instances with their classes. A plain object as activity
   * would lack the getter lastActiveAtDateTime; futureChanges and qualifications are plain data
   * and need no entry.
   */
  static nested = { activity: MemberActivity, experience: MemberExperience };

  groupId!: string;
  email?: string;
  phoneE164?: string;
  gender?: MemberGender;
  locale?: string;
  /** The channels of the member's notifications, as bits. */
  comChannels?: number;
  status!: EntityStatus;
  archived?: boolean;
  isAdmin!: boolean;
  skillIds?: string[];
  locationIds?: string[];
  code?: string;
  pin?: string;
  typeId?: string;
  hourlyWage?: number;
  hourlyWageBySkill?: Record<string, number>;
  /** In the order of `skillIds`, from 0 to 10. */
  skillRatings?: number[];
  /**
   * Separate from skillRatings, which is the list that getSkillRating reads; a change here does
   * not alter its answer.
   */
  ratingBySkill?: Record<string, number>;
  maxHoursPerWeek?: number;
  maxHoursPerPayPeriod?: number;
  /** Absent while the member has no picture. */
  avatarVersion?: string;
  joinGroupSentAt?: number;
  approvedAt?: number;
  createdAt?: number;
  updatedAt?: number;
  lastIntegrationUpdate?: number;
  plannedWorkMs?: number;
  replacedWorkMs?: number;
  averagePlannedMs?: number;
  futureChanges?: MemberFutureChanges;
  qualifications?: { _id: string }[];
  activity?: MemberActivity;
  experience?: MemberExperience;

  get isActive(): boolean {
    return this.status === EntityStatus.Active;
  }

  /**
   * The Deleted status is what counts as deactivated. A member who is Inactive or Needs_approval
   * is neither active nor deactivated.
   */
  get isDeactivated(): boolean {
    return this.status === EntityStatus.Deleted;
  }

  /**
   * Independent of status, so an archived member can still be active by isActive; a missing flag
   * means not archived.
   */
  get isArchived(): boolean {
    return this.archived === true;
  }

  /**
   * An employee is whoever has none of the three roles, so one supervised team is enough to end
   * it. The status plays no part.
   */
  get isEmployee(): boolean {
    return !this.isSupervisor && !this.isAdmin && !this.isManager;
  }

  get approvedAtDateTime(): DateTime | undefined {
    return toDateTime(this.approvedAt);
  }

  get createdAtDateTime(): DateTime | undefined {
    return toDateTime(this.createdAt);
  }

  get joinGroupSentAtDateTime(): DateTime | undefined {
    return toDateTime(this.joinGroupSentAt);
  }

  get lastIntegrationUpdateDateTime(): DateTime | undefined {
    return toDateTime(this.lastIntegrationUpdate);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt);
  }

  get averagePlannedDuration(): Duration | undefined {
    return toDuration(this.averagePlannedMs);
  }

  get plannedWorkDuration(): Duration | undefined {
    return toDuration(this.plannedWorkMs);
  }

  get replacedWorkDuration(): Duration | undefined {
    return toDuration(this.replacedWorkMs);
  }

  checkCanEditMember(other: Member): boolean {
    return this.checkManagesMember(other) || other.isSupervisor || other.isAdmin;
  }

  getSkillHourlyWage(skillId: string): number | undefined {
    // A skill wage of 0 counts as missing, just like an absent one, and the general hourly wage
    // applies. The answer is undefined only when that is absent too.
    return this.hourlyWageBySkill?.[skillId] || this.hourlyWage;
  }

  /** From 0 to 5; nothing when the member does not have the skill. */
  getSkillRating(skillId: string): number | undefined {
    // The position in skillIds is also the position of the rating, so both lists must be reordered
    // together. With skills a, b and ratings 8, 7, skill b is at index 1 and gets 7 / 2 = 3.5. A
    // skill that is held but has no rating gets 0, while one that is not held gets undefined.
    const index = this.skillIds?.indexOf(skillId) ?? -1;
    return index < 0 ? undefined : (this.skillRatings?.[index] ?? 0) / 2;
  }

  getSkillExperience(skillId: string): number {
    // Zero stands both for no hours and for a skill without a record, so the sums below need no
    // check of their own.
    return this.experience?.hoursBySkill?.[skillId] ?? 0;
  }

  getSkillInitialExperience(skillId: string): number {
    return this.experience?.initialHoursBySkill?.[skillId] ?? 0;
  }

  getTotalExperience(): number {
    // The sum runs over the skills now held, so recorded hours for a skill that has left skillIds
    // do not count. Each partial sum goes through roundNumber, since adding fractions such as 0.1
    // and 0.2 leaves a residue in floating point.
    return (this.skillIds ?? []).reduce(
      (total, id) => roundNumber(total + this.getSkillExperience(id), 2),
      0,
    );
  }

  getTotalInitialExperience(): number {
    // Also limited to the skills now held, but the sum is returned as added, without rounding.
    return (this.skillIds ?? []).reduce(
      (total, id) => total + this.getSkillInitialExperience(id),
      0,
    );
  }
}
