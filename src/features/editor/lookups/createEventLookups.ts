import { DateTime } from 'luxon';
import { operation } from '@/http/service';
import { qualificationEndpoints } from '@/model/organisation/qualifications/endpoints';
import {
  qualificationRelationsMapper,
  type QualificationWithRelations,
} from '@/model/organisation/qualifications/qualificationRelationsMapper';
import { taskEndpoints } from '@/model/scheduling/task/endpoints';
import type { ApplicableTask } from '@/model/scheduling/task/Task';
import type { ScheduleSettings } from '@/session/company/settings';
import { settingsService } from '@/session/company/settingsService';
import { isSameValue } from '@/ui/form/isSameValue';
import type { EventFormStart } from '../loadEventForm';
import { compareInvitees, findRecommendedIds } from '../publish/invitationPreview';
import { getAssignmentOptions } from '../values/eventFormRequests';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';
import { createLookup, type Lookup, type LookupState } from './createLookup';
import { createMerge } from './mergeApplicable';
import { placeOf, shiftOf } from './questions';

const getTasks = operation(taskEndpoints.getApplicable);
const getQualifications = operation(qualificationEndpoints.getApplicable);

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
  /** Whether a stored shift was asked about as it is. */
  const isStored = (asked: Values, questionOf: (values: Values) => unknown) =>
    !!event && isSameValue(questionOf(asked), questionOf(stored));
  /** What a stored shift has is known without an answer. */
  const tell =
    (name: Applicable, questionOf: (values: Values) => unknown) => (state: LookupState) =>
      options.onState(
        name,
        isStored(form.getState().values, questionOf) ? { ...state, error: null } : state,
      );

  const settings = createLookup(form, {
    questionOf: ({ teamId, skillId, locationId, rrule, startsAt }: Values) =>
      teamId && skillId
        ? {
            place: { teamId, skillId, locationId: locationId || undefined },
            // A rule that only follows its shift to another day leaves the publication as it was chosen.
            rrule: (event?.isRecurrent ? rrule : rrule?.startOn(SOME_DAY, startsAt))?.toString(),
          }
        : undefined,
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
      const dropped = isSameValue(values.inviteeIds, asked.inviteeIds) && NOBODY_CHOSEN;
      form.setFieldValues({ ...changes, ...dropped });
      options.onScheduleSettings(schedule);
    },
  });

  const mergeTasks = createMerge<ApplicableTask>();
  const tasks = createLookup(form, {
    questionOf: shiftOf,
    ask: (shift) => getTasks({ ...shift, includeRelationships: true }),
    nothing: { tasks: [], tasksLists: [] },
    isStored: !!event,
    onState: tell('tasks', shiftOf),
    apply(answer, asked) {
      const { values } = form.getState();
      const held = mergeTasks(values.tasks, answer.tasks, isStored(asked, shiftOf));
      if (held !== values.tasks) form.setFieldValues({ tasks: held, taskLists: answer.tasksLists });
    },
  });

  const mergeQualifications = createMerge<QualificationWithRelations>();
  const qualifications = createLookup(form, {
    questionOf: placeOf,
    ask: getQualifications,
    nothing: { qualifications: [], categories: [] },
    isStored: !!event,
    onState: tell('qualifications', placeOf),
    apply(answer, asked) {
      const applicable = qualificationRelationsMapper.mapQualificationsWithRelations(
        answer.qualifications,
        answer,
      );
      const held = form.getState().values.qualifications;
      const isUnchanged = isStored(asked, placeOf);
      form.setFieldValues({ qualifications: mergeQualifications(held, applicable, isUnchanged) });
    },
  });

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
