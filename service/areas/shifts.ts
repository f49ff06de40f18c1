import { EventStats } from '@/model/scheduling/event/EventStats';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { applicableQualifications } from '../data/qualifications';
import { actionsOf } from '../data/shifts/actions';
import { dayStatusesOf } from '../data/shifts/dayStatuses';
import { mayView } from '../data/shifts/rights';
import { conditions, selectByStats, selectShifts } from '../data/shifts/selectShifts';
import type { Shift } from '../data/shifts/Shift';
import { shiftsOf } from '../data/shifts/shifts';
import { showShifts } from '../data/shifts/showShifts';
import { tasksOfShift } from '../data/tasks';
import type { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';
import { filterFields, periodFields } from './filterFields';

/** More than this many are too many for a phone. */
const MOST_SHIFTS = 5_000;

const tooMany = {
  en: 'Too many results. Please refine your filters.',
  fr: 'Trop de résultats. Veuillez préciser vos filtres.',
  es: 'Demasiados resultados. Precise sus filtros.',
};

/** The shift of that id, if the one who asks may see it. */
export function findShift(viewer: Viewer, id: string): Shift {
  const shift = shiftsOf(viewer).find(({ _id }) => _id === id);
  return found(shift && mayView(shift, viewer) ? shift : undefined);
}

export const shiftIn = ({ params, viewer }: Call<{ eventId: string }>): Shift =>
  findShift(viewer, params.eventId);

const statsBody = {
  stats: oneOf(...Object.values(EventStats)),
  'includeRelationships?': 'boolean',
  'includeInlineActions?': 'boolean',
  ...periodFields,
  ...filterFields,
} as const;

/** Reading the schedule. */
export const shifts = [
  handle(
    eventEndpoints.getById,
    { query: { includeRelationships: 'boolean', 'includeWorkflowData?': 'boolean' } },
    (call) => showShifts([shiftIn(call)], call.viewer, true),
  ),
  handle(
    eventEndpoints.getAll,
    {
      body: {
        'fromDate?': 'number',
        'toDate?': 'number',
        'includeRelationships?': 'boolean',
        'includeInlineActions?': 'boolean',
        'withCoworkers?': 'boolean',
        'withInvites?': 'boolean',
        'forTimesheets?': 'boolean',
        'mergeEvents?': 'boolean',
        'asGrid?': 'boolean',
        'withStats?': 'boolean',
        ...filterFields,
      },
    },
    (call) => {
      const { viewer } = call;
      const selected = selectShifts(viewer, call.body, call.body);
      if (selected.length > MOST_SHIFTS)
        throw new Refusal(499, tooMany, 499, {
          name: 'PERFORMANCE_EVENTS_LIMIT_EXCEEDED',
          args: { limit: MOST_SHIFTS },
        });
      return showShifts(selected, viewer, call.body.includeInlineActions);
    },
  ),

  ...[
    eventEndpoints.getByStats,
    eventEndpoints.getByStatsPast,
    eventEndpoints.getMissingQualifications,
  ].map((endpoint) =>
    handle(endpoint, { body: statsBody }, (call) => {
      const { viewer } = call;
      const { stats, includeInlineActions } = call.body;
      return showShifts(
        selectByStats(viewer, stats, call.body, call.body),
        viewer,
        includeInlineActions,
      );
    }),
  ),
  handle(eventEndpoints.getExpireSoon, { body: { ...periodFields, ...filterFields } }, (call) =>
    showShifts(
      selectByStats(call.viewer, EventStats.ExpiringSoon, call.body, call.body),
      call.viewer,
    ),
  ),

  handle(
    eventEndpoints.getDayStatuses,
    {
      body: {
        'fromDate?': 'number',
        'toDate?': 'number',
        timeZoneOffset: 'number',
        locale: 'string',
        'shiftOverTwoDaysDisplay?': oneOf(...Object.values(ScheduleShiftOverTwoDaysDisplay)),
        ...filterFields,
      },
    },
    (call) => ({ dayStatuses: dayStatusesOf(call.viewer, call.body) }),
  ),
  handle(eventEndpoints.getQueryConditions, () =>
    Object.entries(conditions).map(([code, { names }]) => ({ conditionCode: Number(code), names })),
  ),

  handle(eventEndpoints.getActions, { query: { locale: 'string' } }, (call) =>
    actionsOf(shiftIn(call), call.viewer),
  ),
  handle(eventEndpoints.getQualifications, (call) => applicableQualifications(call, shiftIn(call))),
  handle(eventEndpoints.getTasks, { query: { 'locale?': 'string' } }, (call) =>
    tasksOfShift(shiftIn(call), call.viewer),
  ),
];
