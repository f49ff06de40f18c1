import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { SimplifiedSideLists } from '@/model/organisation/SimplifiedSideLists';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import { EventPremium, type PremiumCalculationType } from '../clocking/EventPremium';

/** Which hours of a shift an hourly premium counts. */
export enum PremiumHoursCalculationType {
  ALL = 'ALL',
  OVERLAP = 'OVERLAP',
}

/** The kinds of shift to which a premium can be limited. */
export enum PremiumEventType {
  REPLACEMENT = 'REPLACEMENT',
  STANDBY = 'STANDBY',
}

export enum PremiumStatus {
  ACTIVE = 'ACTIVE',
  DELETED = 'DELETED',
}

/** A rule by which shifts earn extra money or hours. */
export class Premium extends LocalizedEntity {
  _id!: string;
  code?: string;
  calculationType!: PremiumCalculationType;
  calculationAmount!: number;
  hoursCalculationType = PremiumHoursCalculationType.OVERLAP;
  memberIds?: string[];
  teamIds?: string[];
  skillIds?: string[];
  locationIds?: string[];
  /** A shift's editor may not change it. */
  locked?: boolean;

  /** The line that a shift carries for this rule. */
  toEventPremium(): EventPremium {
    const { _id, names, memberIds, calculationType, calculationAmount, code, locked } = this;
    return Object.assign(new EventPremium(), {
      _id,
      names,
      membersIds: memberIds,
      calculationType,
      calculationAmount,
      code,
      locked,
    });
  }
}

export class ApplicablePremium extends Premium {
  /** The service proposes it for the shift. */
  selected!: boolean;
}

export class PremiumWithRelations extends Premium {
  teams?: SimplifiedTeam[];
  skills?: SimplifiedSkill[];
  locations?: SimplifiedLocation[];
  members?: SimplifiedMember[];
}

export class GetPremiumsResponse extends SimplifiedSideLists {
  static override nested = { ...SimplifiedSideLists.nested, premiums: Premium };

  premiums: Premium[] = [];
}
