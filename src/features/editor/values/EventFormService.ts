import { type DateTime, Duration } from 'luxon';
import {
  DisplayMarketSalaryOptions,
  getMarketSalaryValues,
} from '@/features/shifts/market/marketSalary';
import type { ClientConfig } from '@/model/account/GetUserSessionResponse';
import type { Group } from '@/model/organisation/Group';
import type { Location } from '@/model/organisation/Location';
import { Member } from '@/model/organisation/Member';
import type { QualificationWithRelations } from '@/model/organisation/qualifications/qualificationRelationsMapper';
import type { Skill } from '@/model/organisation/Skill';
import type { Team } from '@/model/organisation/Team';
import { Break } from '@/model/scheduling/event/Break';
import type { UpdateEventRequest } from '@/model/scheduling/event/eventRequests';
import { getDefaultCreateEventFormValues } from '@/model/scheduling/event/getDefaultTSL';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import type { ApplicableTask, TasksList } from '@/model/scheduling/task/Task';
import { minutesToDuration, readInstant } from '@/model/time/instants';
import type { InvitationSettings, PermissionsSettings } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';
import { getUpdateRequest } from './eventFormRequests';
import { EventManageFormMode, type EventManageFormValues } from './EventManageFormValues';

type NewShift = {
  isReplacement: boolean;
  startsAt: DateTime;
  endsAt: DateTime;
  teams: readonly Team[];
  skills: readonly Skill[];
  locations: readonly Location[];
  invitationRules: readonly InvitationRule[];
};

/** What a stored shift has that is not in its record. */
export type EventBelongings = {
  tasks: ApplicableTask[];
  taskLists: TasksList[];
  qualifications: QualificationWithRelations[];
};

export type StoredEvent = { event: ScheduleEventWithRelations; belongings: EventBelongings };

type Place = { teamId: string; skillId: string; locationId?: string };
type PlaceSettings = [invitation?: InvitationSettings, permissions?: PermissionsSettings];

/** What holds where a shift says nothing itself: the settings of its place, and the company's rules. */
export type EventDefaults = {
  settings?: PlaceSettings;
  invitationRules?: readonly InvitationRule[];
};

const NO_TIME = minutesToDuration(0);
const PRIORITY_DURATION_IN_M = 5;
const STAND_BY_DELAY = Duration.fromObject({ hours: 1 });

/** Null, 0 and absent all stand for no time at all. */
const toOptionalDuration = (minutes: number | null | undefined) =>
  minutes ? minutesToDuration(minutes) : undefined;

/** Who has the shift, and how many it looks for. */
const getPeople = ({ memberId, member, request }: ScheduleEventWithRelations) => ({
  // An answer may name somebody whom it does not bring.
  assignedMembers: memberId ? [member ?? Object.assign(new Member(), { _id: memberId })] : [],
  numberOfEmployees: request?.openShiftCount || 1,
});

/** What the form of a shift starts with. */
export class EventFormService {
  constructor(
    private readonly clientConfig: ClientConfig | undefined,
    private readonly currentGroup: Group | undefined,
  ) {}

  async getInitialFormValues({
    isReplacement,
    startsAt,
    endsAt,
    teams,
    skills,
    locations,
    invitationRules,
  }: NewShift): Promise<EventManageFormValues> {
    const { teamId, skillId, locationId } = getDefaultCreateEventFormValues(
      teams,
      skills,
      locations,
    );
    const [invitation, permissions] =
      teamId && skillId ? await this.getSettings({ teamId, skillId, locationId }) : [];
    return {
      mode: EventManageFormMode.CREATE_ASSIGNATION,
      startsAt,
      endsAt,
      timeZone: startsAt.zoneName ?? 'utc',
      rrule: null,
      isReplacement,
      isDraft: false,
      teamId,
      skillId,
      locationId,
      assignedMembers: [],
      numberOfEmployees: 1,
      excludedMemberIds: [],
      extraMemberIds: [],
      favoriteMemberIds: [],
      useFavoriteMembers: false,
      priorityDuration: this.getPriorityDuration(),
      invitationRuleId: invitation?.invitationRuleId?.value,
      forcedInvitationRule: invitation?.imposeRule?.value ?? false,
      invitationSettings: this.getInvitationSettings(invitation, permissions, invitationRules),
      paidBreaks: [],
      preparationTime: NO_TIME,
      standBy: false,
      standByHours: STAND_BY_DELAY,
      variableEndTime: false,
      note: '',
      internalNote: '',
      decidedPremiums: {},
      qualifications: [],
      tasks: [],
      taskLists: [],
      internal: true,
      external: false,
      displayMarketSalaryOption: DisplayMarketSalaryOptions.noDisplay,
      marketHourlyWages: { fixed: null, range: [null, null] },
      showMarketEndsAt: false,
      marketPositionDescriptions: skills.find(({ _id }) => _id === skillId)?.descriptions,
    };
  }

  /** The stored shift in the form's own words. */
  readEvent(
    { event, belongings }: StoredEvent,
    { settings: defaults = [], invitationRules = [] }: EventDefaults = {},
  ): EventManageFormValues {
    const [invitation, permissions] = defaults;
    const { settings, request } = event;
    const zone = event.timeZone ?? this.currentGroup?.timeZone;
    const startsAt = readInstant(event.startsAt, zone);
    return {
      mode: EventManageFormMode.EDIT,
      startsAt,
      endsAt: readInstant(event.endsAt, zone),
      timeZone: startsAt.zoneName ?? 'utc',
      rrule: event.getRecurrenceRule(),
      isReplacement: event.isReplacement,
      isDraft: !!event.isDraft,
      teamId: event.teamId,
      skillId: event.skillId,
      locationId: event.locationId,
      subLocationId: event.subLocationId ?? '',
      ...getPeople(event),
      excludedMemberIds: request?.excludedMemberIds ?? [],
      extraMemberIds: request?.extraMemberIds ?? [],
      favoriteMemberIds: [],
      useFavoriteMembers: false,
      priorityDuration: this.getPriorityDuration(),
      invitationRuleId: settings?.invitationRuleId || undefined,
      forcedInvitationRule: invitation?.imposeRule?.value ?? false,
      invitationSettings: this.getInvitationSettings(
        invitation,
        permissions,
        invitationRules,
        event,
      ),
      breakTime: toOptionalDuration(settings?.breakPeriodInM),
      breakPeriodStartInM: settings?.breakPeriodStartInM,
      // What else the service may know of them is nobody's change.
      paidBreaks: (settings?.paidBreaks ?? []).map(({ type, duration, startInM, isPaying }) =>
        Object.assign(new Break(), { type, duration, startInM, isPaying }),
      ),
      preparationTime: minutesToDuration(settings?.extraPaidTimeInM ?? 0),
      standBy: !!event.isStandby,
      standByHours: toOptionalDuration(event.standbyExpireInM) ?? STAND_BY_DELAY,
      variableEndTime: event.hideEndsAt ?? false,
      note: event.note ?? '',
      internalNote: event.internalNote ?? '',
      decidedPremiums: {},
      ...belongings,
      internal: !!request,
      external: !!event.marketRequest,
      ...getMarketSalaryValues(event),
      marketPositionDescriptions: event.marketEvent?.positionDescriptions,
    };
  }

  /** The shift's own settings count before those of its place. */
  getInvitationSettings(
    invitation: InvitationSettings | undefined,
    permissions: PermissionsSettings | undefined,
    invitationRules: readonly InvitationRule[],
    event?: Pick<ScheduleEventWithRelations, 'settings'>,
  ): EventManageFormValues['invitationSettings'] {
    const ruleId = invitation?.invitationRuleId?.value;
    const rule = invitationRules.find(({ _id }) => _id === ruleId);
    return {
      minimumRating: event?.settings?.subsMinRating ?? rule?.subsMinRating ?? 0,
      subsApproval: event?.settings?.subsApproval ?? permissions?.subsApproval?.value ?? true,
    };
  }

  /** The shift as it is stored, also where the form has no words for it. */
  getStoredRequest(stored: StoredEvent): UpdateEventRequest {
    const { event } = stored;
    const { settings, marketRequest } = event;
    const values = this.readEvent(stored);
    const request = getUpdateRequest(values, event.premiums, values);
    return {
      ...request,
      startsAt: event.startsAt,
      endsAt: event.endsAt,
      timeZone: event.timeZone ?? request.timeZone,
      rrule: event.rrule,
      standbyExpireInM: event.isStandby ? event.standbyExpireInM : undefined,
      settings: request.settings && {
        ...request.settings,
        minimumRating: settings?.subsMinRating,
        subsApproval: settings?.subsApproval,
      },
      marketSettings: marketRequest
        ? {
            // Null once they were taken away.
            recurrenceEndsAt: marketRequest.recurrenceEndsAt,
            hourlyWages: marketRequest.hourlyWages,
            positionDescriptions: event.marketEvent?.positionDescriptions,
          }
        : null,
    };
  }

  private getPriorityDuration(): Duration {
    return minutesToDuration(
      this.clientConfig ? this.clientConfig.prefInvitationDurationInM : PRIORITY_DURATION_IN_M,
    );
  }

  getSettings({ teamId, skillId, locationId }: Place): Promise<PlaceSettings> {
    const place = { teamId, skillId, locationId };
    return Promise.all([
      settingsService.getInvitationSettings(place),
      settingsService.getPermissionsSettings(place),
    ]);
  }
}
