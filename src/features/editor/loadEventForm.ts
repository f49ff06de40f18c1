import type { DateTime } from 'luxon';
import { eventTasksQuery } from '@/features/shifts/tasks/useEventTasks';
import { invitationRulesQuery } from '@/features/shifts/assign/useInvitationRules';
import { loadShift } from '@/features/shifts/events/eventQuery';
import { eventQualificationsQuery } from '@/features/shifts/qualifications/useEventQualifications';
import { queryClient } from '@/http/queryClient';
import { stopWaiting } from '@/http/refreshQueries';
import type { Location } from '@/model/organisation/Location';
import { locationsQuery } from '@/model/organisation/lists/useLocations';
import { skillsQuery } from '@/model/organisation/lists/useSkills';
import { teamsQuery } from '@/model/organisation/lists/useTeams';
import { qualificationRelationsMapper } from '@/model/organisation/qualifications/qualificationRelationsMapper';
import type { Skill } from '@/model/organisation/Skill';
import type { Team } from '@/model/organisation/Team';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { InvitationRule } from '@/model/scheduling/invitation/InvitationRule';
import type { groupModulesQuery } from '@/session/company/GroupModulesProvider';
import type { ScheduleSettings } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';
import type { EventDefaults, EventFormService, StoredEvent } from './values/EventFormService';
import type { EventManageFormValues } from './values/EventManageFormValues';
import { getUsualTimes } from '@/session/company/getUsualTimes';

type Places = { teams: Team[]; skills: Skill[]; locations: Location[] };

/** What the form needs before it can be shown. */
export type EventFormStart = Places &
  EventDefaults & {
    /** Absent for a new shift. */
    event?: ScheduleEventWithRelations;
    values: EventManageFormValues;
    invitationRules: InvitationRule[];
    scheduleSettings: ScheduleSettings;
  };

/** A failure shows at once, whoever tries again, and nobody waits until the screen behind the form does. */
const fetchOnce: typeof queryClient.fetchQuery = (options) => {
  // What is fresh is not asked for again: there the screen's next attempt has to stay.
  stopWaiting(queryClient.getQueryCache().find({ queryKey: options.queryKey, stale: true }));
  return queryClient.fetchQuery({ ...options, retry: false });
};

/** A shift as the service has it now, with its tasks and qualifications. */
export async function loadEvent(eventId: string): Promise<StoredEvent> {
  const [event, { tasks, taskLists }, { qualifications, categories }] = await Promise.all([
    loadShift(eventId),
    fetchOnce(eventTasksQuery(eventId)),
    fetchOnce(eventQualificationsQuery(eventId)),
  ]);
  return {
    event,
    belongings: {
      tasks,
      taskLists,
      qualifications: qualificationRelationsMapper.mapQualificationsWithRelations(qualifications, {
        categories,
      }),
    },
  };
}

interface Options {
  service: EventFormService;
  /** Says whether shifts have tasks and qualifications. */
  modules: ReturnType<typeof groupModulesQuery>;
  eventId?: string;
  /** The day of a new shift. */
  day: DateTime;
  isReplacement: boolean;
  /** Leaves what the member may use, in the order in which it is offered. */
  arrange: (places: Places) => Places;
}

export async function loadEventForm({
  service,
  modules,
  eventId,
  day,
  isReplacement,
  arrange,
}: Options): Promise<EventFormStart> {
  const [teams, skills, locations, invitationRules, scheduleSettings, stored] = await Promise.all([
    fetchOnce(teamsQuery),
    fetchOnce(skillsQuery),
    fetchOnce(locationsQuery),
    fetchOnce(invitationRulesQuery),
    settingsService.getScheduleSettings({}),
    eventId ? loadEvent(eventId) : undefined,
    // An older answer will do: it is what the screens behind the form show.
    queryClient.getQueryData(modules.queryKey) ? undefined : fetchOnce(modules),
  ]);
  const places = arrange({ teams, skills, locations });
  const settings = stored && (await service.getSettings(stored.event));
  const values = stored
    ? service.readEvent(stored, { settings, invitationRules })
    : await service.getInitialFormValues({
        isReplacement,
        ...getUsualTimes(day, scheduleSettings),
        ...places,
        invitationRules,
      });
  return { ...places, event: stored?.event, values, settings, invitationRules, scheduleSettings };
}
