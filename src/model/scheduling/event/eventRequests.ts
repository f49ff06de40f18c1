import type { Json } from '@/http/Json';
import type { EventPremium } from '../clocking/EventPremium';
import type { ApplicableTask } from '../task/Task';
import type { Break } from './Break';
import type { EventType } from './EventType';
import type { RecurrenceRequest } from './RecurrenceRequest';

/** How a shift is published on the job portal. */
export type MarketSettings = {
  recurrenceEndsAt?: number;
  /** One fixed wage, or the lowest and the highest. */
  hourlyWages?: number[];
  positionDescriptions?: unknown;
};

type EventBody = {
  startsAt: number;
  endsAt: number;
  timeZone: string;
  teamId?: string;
  skillId?: string;
  locationId?: string;
  subLocationId?: string;
  rrule?: string;
  note?: string;
  internalNote?: string;
  hideEndsAt: boolean;
  isDraft: boolean;
  isStandby: boolean;
  /** How many more are needed. */
  openShiftCount: number;
  excludedMemberIds: string[];
  extraMemberIds: string[];
  premiums?: Json<EventPremium>[];
  tasks?: Json<ApplicableTask>[];
  qualifications: { _id: string }[];
  settings: {
    breakPeriodInM: number;
    breakPeriodStartInM?: number;
    extraPaidTimeInM?: number;
    paidBreaks: Json<Break>[];
    invitationRuleId?: string;
    minimumRating?: number;
    subsApproval?: boolean;
  };
};

export type CreateEventRequest = EventBody & {
  type: EventType;
  clockingSettings: object;
  memberIds: string[];
  prefMemberIds: string[];
  prefRespTimeInM: number;
  standbyExpireInM: number | null;
  toReplaceMemberId?: string;
  publish?: { internal: boolean; external: boolean };
  marketSettings?: MarketSettings;
};

/** Only what it names is changed; null takes the members, the rule or the publication away. */
export type UpdateEventRequest = Partial<Omit<EventBody, 'rrule'>> &
  RecurrenceRequest & {
    rrule?: string | null;
    memberIds?: string[] | null;
    standbyExpireInM?: number;
    marketSettings?: MarketSettings | null;
  };
