import type { Duration } from 'luxon';
import { getWages } from '@/features/shifts/market/marketSalary';
import { currentLanguage } from '@/http/locale';
import type { EventPremium } from '@/model/scheduling/clocking/EventPremium';
import type {
  CreateEventRequest,
  MarketSettings,
  UpdateEventRequest,
} from '@/model/scheduling/event/eventRequests';
import { EventType } from '@/model/scheduling/event/EventType';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { getEndOfSeries } from '@/model/time/recurrence/getLastDay';
import { wallClockIn } from '@/model/time/wallClock';
import { keepBreaks } from '../breaks/placeBreak';
import {
  EventManageFormMode,
  type EventManageFormValues,
  MIN_NUMBER_OF_EMPLOYEES,
} from './EventManageFormValues';

const inMinutes = (duration: Duration | undefined): number => duration?.as('minutes') ?? 0;

/** The start and the end as instants, read from clocks in the shift's zone. */
export const getInstants = ({ startsAt, endsAt, timeZone }: EventManageFormValues) => ({
  startsAt: wallClockIn(startsAt, timeZone).toMillis(),
  endsAt: wallClockIn(endsAt, timeZone).toMillis(),
});

/** Who works the shift: nobody yet if it is offered, though the form remembers whom somebody had chosen. */
export const getAssignedIds = ({ mode, assignedMembers }: EventManageFormValues): string[] =>
  mode === EventManageFormMode.CREATE_OPEN ? [] : assignedMembers.map(({ _id }) => _id);

const toIds = (records: readonly { _id: string }[]) => records.map(({ _id }) => ({ _id }));

type Breaks = Pick<EventManageFormValues, 'breakPeriodStartInM' | 'paidBreaks'>;

function getCommonRequest(
  values: EventManageFormValues,
  premiums: EventPremium[],
  { breakPeriodStartInM, paidBreaks }: Breaks,
) {
  const { minimumRating, subsApproval } = values.invitationSettings;
  return {
    ...getInstants(values),
    timeZone: values.timeZone,
    note: values.note,
    internalNote: values.internalNote,
    hideEndsAt: values.variableEndTime,
    isDraft: values.isDraft,
    isStandby: values.standBy,
    excludedMemberIds: values.excludedMemberIds,
    extraMemberIds: values.extraMemberIds,
    premiums,
    tasks: values.tasks,
    qualifications: toIds(values.qualifications),
    settings: {
      breakPeriodInM: inMinutes(values.breakTime),
      breakPeriodStartInM,
      extraPaidTimeInM: inMinutes(values.preparationTime),
      invitationRuleId: values.invitationRuleId || undefined,
      minimumRating,
      subsApproval,
      paidBreaks: paidBreaks.map(({ type, duration, startInM, isPaying }) => ({
        type,
        duration,
        startInM,
        isPaying,
      })),
    },
  };
}

/** What decides on who fits the shift. */
export function getAssignmentOptions(
  values: EventManageFormValues,
  eventId?: string,
): ShiftOptions {
  return {
    eventId,
    ...getInstants(values),
    teamId: values.teamId,
    skillId: values.skillId,
    locationId: values.locationId || undefined,
    rrule: values.rrule?.toString(),
    memberIdsToExclude: [],
    invitationRuleId: values.invitationRuleId || undefined,
    minimumRating: values.invitationSettings.minimumRating,
    settings: { breakPeriodInM: inMinutes(values.breakTime) },
    locale: currentLanguage,
    recommendedOnly: true,
    timeZone: values.timeZone,
    qualifications: toIds(values.qualifications),
  };
}

function getMarketSettings(values: EventManageFormValues): MarketSettings | undefined {
  if (!values.external) return undefined;
  const { rrule, showMarketEndsAt } = values;
  return {
    recurrenceEndsAt: showMarketEndsAt && rrule ? getEndOfSeries(rrule) : undefined,
    hourlyWages: getWages(values),
    positionDescriptions: values.marketPositionDescriptions,
  };
}

/** A number that nobody sees any more may be none. */
const getCount = ({ numberOfEmployees }: EventManageFormValues) =>
  numberOfEmployees || MIN_NUMBER_OF_EMPLOYEES;

export function getCreateRequest(
  values: EventManageFormValues,
  premiums: EventPremium[],
): CreateEventRequest {
  const isOpen = values.mode === EventManageFormMode.CREATE_OPEN;
  const { skillId = '', teamId = '', internal, external, replacementMember } = values;
  return {
    ...getCommonRequest(values, premiums, keepBreaks(values, values)),
    clockingSettings: {},
    type: values.isReplacement ? EventType.Replacement : EventType.Shift,
    teamId,
    skillId,
    locationId: values.locationId || undefined,
    subLocationId: values.subLocationId || undefined,
    rrule: values.rrule?.toString(),
    memberIds: getAssignedIds(values),
    openShiftCount: isOpen ? getCount(values) : 0,
    prefMemberIds: values.useFavoriteMembers ? values.favoriteMemberIds : [],
    prefRespTimeInM: inMinutes(values.priorityDuration),
    standbyExpireInM: values.standBy ? inMinutes(values.standByHours) : null,
    toReplaceMemberId: replacementMember?._id,
    publish: isOpen ? { internal, external } : undefined,
    marketSettings: getMarketSettings(values),
  };
}

export function getUpdateRequest(
  values: EventManageFormValues,
  premiums: EventPremium[] = [],
  breaks: Breaks = keepBreaks(values, values),
): UpdateEventRequest {
  const { assignedMembers, subLocationId, skillId, locationId, teamId } = values;
  const request = getCommonRequest(values, premiums, breaks);
  return {
    ...request,
    teamId,
    skillId,
    locationId,
    subLocationId,
    rrule: values.rrule?.toString() ?? null,
    settings: { ...request.settings, invitationRuleId: values.invitationRuleId ?? '' },
    memberIds: assignedMembers.length ? assignedMembers.map(({ _id }) => _id) : null,
    openShiftCount: getCount(values) - assignedMembers.length,
    standbyExpireInM: values.standBy ? inMinutes(values.standByHours) : undefined,
    marketSettings: getMarketSettings(values) ?? null,
  };
}
