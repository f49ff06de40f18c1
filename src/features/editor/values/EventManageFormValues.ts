import type { DateTime, Duration } from 'luxon';
import type { MarketSalaryValues } from '@/features/shifts/market/marketSalary';
import type { Member } from '@/model/organisation/Member';
import type { QualificationWithRelations } from '@/model/organisation/qualifications/qualificationRelationsMapper';
import type { Break } from '@/model/scheduling/event/Break';
import type { PremiumDecisions } from '@/model/scheduling/premium/choosePremiums';
import type { ApplicableTask, TasksList } from '@/model/scheduling/task/Task';
import type { RRuleExtended } from '@/model/time/recurrence/RRuleExtended';
import type { FormStore } from '@/ui/form/formStore';

export const NOTE_MAX_LENGTH = 500;
export const MIN_NUMBER_OF_EMPLOYEES = 1;
export const MAX_NUMBER_OF_EMPLOYEES = 99;

export enum EventManageFormMode {
  /** A new shift for certain members. */
  CREATE_ASSIGNATION,
  /** A new shift that is offered to several. */
  CREATE_OPEN,
  EDIT,
}

/** All that the form of a shift holds. */
export type EventManageFormValues = MarketSalaryValues & {
  mode: EventManageFormMode;
  /** Start and end are in the shift's own zone, whose clocks they follow. */
  startsAt: DateTime;
  endsAt: DateTime;
  timeZone: string;
  rrule: RRuleExtended | null;
  isReplacement: boolean;
  /** Who is replaced. */
  replacementMember?: Member;
  isDraft: boolean;

  teamId?: string;
  skillId?: string;
  locationId?: string;
  subLocationId?: string;

  assignedMembers: Member[];
  numberOfEmployees: number | null;
  /** Who is invited, where somebody has chosen; it decides on the next two. */
  inviteeIds?: string[];
  /** Not invited though the rule would. */
  excludedMemberIds: string[];
  /** Invited beyond the rule. */
  extraMemberIds: string[];
  /** Invited first, if at all. */
  favoriteMemberIds: string[];
  useFavoriteMembers: boolean;
  /** How long they are alone with the invitation. */
  priorityDuration: Duration;
  invitationRuleId?: string;
  /** Nobody may choose another rule. */
  forcedInvitationRule: boolean;
  invitationSettings: {
    /** From 0 to 10, twice the stars that screens show. */
    minimumRating: number;
    /** Whether a manager decides among those who answer. */
    subsApproval: boolean;
  };

  /** The unpaid break. */
  breakTime?: Duration;
  /** Counted from the shift's start. */
  breakPeriodStartInM?: number;
  paidBreaks: Break[];
  preparationTime: Duration;

  standBy: boolean;
  /** How long a standby shift waits to be confirmed. */
  standByHours: Duration;
  /** Employees do not see the end. */
  variableEndTime: boolean;
  note: string;
  internalNote: string;
  /** What somebody has decided; the rest follows from the shift. */
  decidedPremiums: PremiumDecisions;
  qualifications: QualificationWithRelations[];
  tasks: ApplicableTask[];
  taskLists: TasksList[];

  /** Offered to the company's employees, and to everybody on the job portal. */
  internal: boolean;
  external: boolean;
  /** Of the job, as candidates read it; they are written on the web. */
  marketPositionDescriptions?: unknown;
};

export type EventForm = FormStore<EventManageFormValues>;
