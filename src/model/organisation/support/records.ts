import { Account } from '@/model/account/Account';
import { ServiceAccountAccess } from '@/model/account/ServiceAccountAccess';
import { EventSideLists } from '@/model/scheduling/event/EventSideLists';
import { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import { Group } from '../Group';
import type { Member } from '../Member';
import { Qualification } from '../Qualification';

/** Shown as it comes. */
type AsItComes = Record<string, unknown>;
export type MemberTechnicalInfo = AsItComes;
export type LoginAttempt = AsItComes;
export type IntegrationConnexion = AsItComes;

export class GroupTechnicalInfo {
  static nested = { group: Group };

  group!: Group;
}

/** How a company is connected to another system. */
export class IntegrationConfiguration {
  config!: { _id: string; [setting: string]: unknown };
}

export type ConfigureRequest = {
  /** Tries the settings without keeping them. */
  dryRun: boolean;
  [setting: string]: unknown;
};

export class GetServiceAccountAccessesResponse {
  static nested = { serviceAccountAccesses: ServiceAccountAccess, accounts: Account };

  serviceAccountAccesses: ServiceAccountAccess[] = [];
  accounts: Account[] = [];
}

/** A change that somebody made. */
export class UpdateLogWithRelations {
  updatedBy!: string;
  updatedByMember?: Member;
}

export class UpdateLogResult extends EventSideLists {
  static override nested = {
    ...EventSideLists.nested,
    updateLogs: UpdateLogWithRelations,
    invitationRules: InvitationRule,
    qualifications: Qualification,
  };

  updateLogs: UpdateLogWithRelations[] = [];
  invitationRules: InvitationRule[] = [];
  qualifications: Qualification[] = [];
}
