import { DateTime } from 'luxon';
import { queryClient, seldomChanges } from '@/http/queryClient';
import { operation } from '@/http/service';
import { qualificationEndpoints } from '@/model/organisation/qualifications/endpoints';
import { qualificationRelationsMapper } from '@/model/organisation/qualifications/qualificationRelationsMapper';
import { tasksService } from '@/model/scheduling/task/tasksService';
import type { ScheduleSettings } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';
import { isSameValue } from '@/ui/form/isSameValue';
import type { EventFormStart } from '../loadEventForm';
import { compareInvitees, findRecommendedIds } from '../publish/invitationPreview';
import { getAssignmentOptions } from '../values/eventFormRequests';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';
import { createLookup, type Lookup, type LookupState } from './createLookup';
import { moveApplicable } from './moveApplicable';
import { placeOf, shiftOf } from './questions';

const getQualifications = operation(qualificationEndpoints.getApplicable);

/** What applied to the shift as it was stored is asked for once. */
const fetchOnce: typeof queryClient.fetchQuery = (query) =>
  queryClient.fetchQuery({ ...query, retry: false, ...seldomChanges });

type Values = EventManageFormValues;

interface LookupOptions {
  start: EventFormStart;
  /** The company has an account on the job portal that works. */
  hasPortal: boolean;
  showTasks: boolean;
  showQualifications: boolean;
  onScheduleSettings: (settings: ScheduleSettings) => void;
  onState: (name: Applicable, state: LookupState) => void;
}

/** What the service finds right for a shift. */
export type Applicable = 'tasks' | 'qualifications';

const NOBODY_CHOSEN = { inviteeIds: undefined, extraMemberIds: [], excludedMemberIds: [] };

/** Any day, to compare rules without the day on which they begin. */
const SOME_DAY = DateTime.utc(2000);

/** What the service has to say about a shift while it is put together. */
export function createEventLookups(form: EventForm, options: LookupOptions): Lookup[] {
  const { event, values: stored, skills, invitationRules } = options.start;
  const placeAndRuleOf = ({ teamId, skillId, locationId, rrule, startsAt }: Values) =>
    teamId && skillId
      ? {
          place: { teamId, skillId, locationId: locationId || undefined },
          // A rule that only follows its shift to another day leaves the publication as it was chosen.
          rrule: (event?.isRecurrent ? rrule : rrule?.startOn(SOME_DAY, startsAt))?.toString(),
        }
      : undefined;
  const settings = createLookup(form, {
    questionOf: placeAndRuleOf,
    ask: ({ place }) =>
      Promise.all([
        settingsService.getInvitationSettings(place),
        settingsService.getPermissionsSettings(place),
        settingsService.getRecruitmentSettings(place),
        settingsService.getScheduleSettings(place),
      ]),
    isAnswered: true,
    apply([invitation, permissions, recruitment, schedule], asked) {
      const { values } = form.getState();
      options.onScheduleSettings(schedule);
      const { until, count } = values.rrule?.options ?? {};
      const ruleId = invitation.invitationRuleId?.value;
      const rule = invitationRules.find(({ _id }) => _id === ruleId);
      const { minimumRating, subsApproval } = values.invitationSettings;
      const changes: Partial<Values> = {
        favoriteMemberIds: [],
        invitationRuleId: ruleId,
        forcedInvitationRule: invitation.imposeRule?.value ?? false,
        invitationSettings: {
          minimumRating: rule?.subsMinRating ?? minimumRating,
          subsApproval: permissions.subsApproval?.value ?? subsApproval,
        },
        external:
          !event &&
          !!(until || count) &&
          options.hasPortal &&
          !!recruitment.defaultExternalPublish?.value,
        marketPositionDescriptions: skills.find(({ _id }) => _id === values.skillId)?.descriptions,
      };
      // What somebody has chosen while the answer was on its way stays.
      const names = Object.keys(changes) as (keyof Values)[];
      for (const name of names) if (!isSameValue(values[name], asked[name])) delete changes[name];
      // Who is invited follows from the choice alone, whatever a preview has said of it meanwhile.
      if (isSameValue(values.inviteeIds, asked.inviteeIds)) Object.assign(changes, NOBODY_CHOSEN);
      // Set back to its own place and rule, a shift is published as it was.
      if (event && isSameValue(placeAndRuleOf(values), placeAndRuleOf(stored)))
        for (const name in changes)
          Object.assign(changes, { [name]: stored[name as keyof Values] });
      form.setFieldValues(changes);
    },
  });

  /** Follows what the service finds right for the shift. One that is as it was stored keeps what it has. */
  function createApplicable<Question extends object, Answer>(
    name: Applicable,
    own: Partial<Values>,
    questionOf: (values: Values) => Question | undefined,
    ask: (question: Question) => Promise<Answer>,
    /** Gets what applies now, and what applied to the shift as it was stored. */
    move: (now?: Answer, before?: Answer) => typeof own,
  ) {
    const former = event && questionOf(stored);
    return createLookup(form, {
      questionOf: (values: Values) => ({ next: questionOf(values) }),
      ask: async ({ next }) =>
        event && isSameValue(next, former)
          ? own
          : move(...(await Promise.all([next && ask(next), former && ask(former)]))),
      apply: form.setFieldValues,
      isAnswered: !!event,
      onState: (state) => options.onState(name, state),
    });
  }

  const tasks = createApplicable(
    'tasks',
    { tasks: stored.tasks, taskLists: stored.taskLists },
    shiftOf,
    (shift) =>
      fetchOnce(tasksService.getApplicable.query({ ...shift, includeRelationships: true })),
    (now, before) => ({
      tasks: moveApplicable(stored.tasks, before?.tasks, now?.tasks),
      taskLists: now?.tasksLists ?? [],
    }),
  );
  const qualifications = createApplicable(
    'qualifications',
    { qualifications: stored.qualifications },
    placeOf,
    (place) => fetchOnce(getQualifications.query(place)),
    (now, before) => ({
      qualifications: moveApplicable(
        stored.qualifications,
        before?.qualifications,
        now && qualificationRelationsMapper.mapQualificationsWithRelations(now.qualifications, now),
      ),
    }),
  );

  const invitees = createLookup(form, {
    // A choice that was dropped is something new, too: the same people may be chosen again.
    questionOf: (values: Values) =>
      values.inviteeIds
        ? { inviteeIds: values.inviteeIds, shift: getAssignmentOptions(values) }
        : null,
    ask: async (choice) =>
      choice && compareInvitees(choice.inviteeIds, await findRecommendedIds(choice.shift)),
    apply: (changes) => changes && form.setFieldValues(changes),
    isAnswered: true,
  });

  return [
    settings,
    invitees,
    ...(options.showTasks ? [tasks] : []),
    ...(options.showQualifications ? [qualifications] : []),
  ];
}
