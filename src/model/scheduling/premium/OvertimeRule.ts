import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { MemberType } from '@/model/organisation/members/MemberType';
import { SimplifiedSideLists } from '@/model/organisation/SimplifiedSideLists';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';

/** What `calculationAmount` of overtime means: the values are those of premiums. */
export enum OvertimeCalculation {
  AMOUNT = 'AMOUNT',
  HOURS = 'HOURS',
  HOURLY_MULTIPLIER = 'HOURLY_MULTIPLIER',
  HOURLY_BONUS = 'HOURLY_BONUS',
}

export enum OvertimeRuleStatus {
  ACTIVE = 'ACTIVE',
  DELETED = 'DELETED',
}

/** Over which time the hours are counted that a rule limits. */
export enum OvertimeTimeFrame {
  DAILY = 'DAILY',
  WEEKLY = 'WEEKLY',
  PAY_PERIOD = 'PAY_PERIOD',
}

export enum OvertimeAttribution {
  /** Kept as leave. */
  TIME_BANK = 'TIME_BANK',
  PAY = 'PAY',
}

/** How time beyond a limit is paid or banked. */
export class OvertimeRule extends LocalizedEntity {
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
  memberIds?: string[];
  memberTypeIds?: string[];
}

export class OvertimeRuleWithRelations extends OvertimeRule {
  teams?: SimplifiedTeam[];
  skills?: SimplifiedSkill[];
  locations?: SimplifiedLocation[];
  members?: SimplifiedMember[];
  memberTypes?: MemberType[];
}

export class GetOvertimeRulesResponse extends SimplifiedSideLists {
  static override nested = {
    ...SimplifiedSideLists.nested,
    overtimeRules: OvertimeRule,
    memberTypes: MemberType,
  };

  overtimeRules: OvertimeRule[] = [];
  memberTypes?: MemberType[];
}
