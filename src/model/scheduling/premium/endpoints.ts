import { endpoint, type } from '@/http/endpoint';
import { ApplicablePremium, GetPremiumsResponse } from './Premium';

/** What decides on the premiums of a shift. */
export type PremiumEventCharacteristics = {
  startsAt: number;
  endsAt: number;
  rrule?: string;
  memberId?: string;
  divisionId?: string;
  teamId: string;
  skillId: string;
  locationId?: string;
  timeZone: string;
  isStandby: boolean;
  isReplacement: boolean;
  /** Absent for a new shift. */
  eventId?: string;
};

export const premiumEndpoints = {
  getApplicable: endpoint('POST v1/groups/{groupId}/premiums/applicable', {
    body: type<PremiumEventCharacteristics>(),
    answer: [ApplicablePremium],
  }),
  get: endpoint('GET v1/groups/{groupId}/premiums', {
    query: type<{ includeRelationships: boolean }>(),
    answer: GetPremiumsResponse,
  }),
};
