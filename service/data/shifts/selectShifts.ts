import { ConditionCode } from '@/model/organisation/QueryCondition';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { EventType } from '@/model/scheduling/event/EventType';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';
import { type Texts, texts } from '../../frame/languages';
import type { Viewer } from '../Viewer';
import { answerOf, mayView } from './rights';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';
import { countsAs } from './stats';

type Condition = { names: Texts; holds: (shift: Shift, viewer: Viewer) => boolean };

const like =
  (stats: EventStats): Condition['holds'] =>
  (shift, viewer) =>
    countsAs(stats, shift, viewer);

/** The kinds of shift that a schedule can be narrowed to. */
export const conditions: Partial<Record<ConditionCode, Condition>> = {
  [ConditionCode.REGULAR_SHIFTS]: {
    names: texts('Regular shifts', 'Quarts réguliers', 'Turnos regulares'),
    holds: ({ type, isStandby }) => type === EventType.Shift && !isStandby,
  },
  [ConditionCode.STANDBY_SHIFTS]: {
    names: texts('Standby shifts', 'Quarts sur appel', 'Turnos de guardia'),
    holds: like(EventStats.StandbyShifts),
  },
  [ConditionCode.REPLACEMENTS]: {
    names: texts('Replacements', 'Remplacements', 'Sustituciones'),
    holds: ({ type }) => type === EventType.Replacement,
  },
  [ConditionCode.UNFILLED_SHIFTS]: {
    names: texts('Open shifts', 'Quarts ouverts', 'Turnos abiertos'),
    holds: like(EventStats.UnfilledShifts),
  },
  [ConditionCode.ASSIGNMENTS_TO_APPROVE]: {
    names: texts('Assignments to approve', 'Assignations à approuver', 'Asignaciones por aprobar'),
    holds: like(EventStats.EventAssignmentsToApprove),
  },
  [ConditionCode.REPLACEMENT_REQUESTS]: {
    names: texts('Replacement requests', 'Demandes de remplacement', 'Solicitudes de sustitución'),
    holds: (shift, viewer) =>
      like(EventStats.ReplacementAndSwapRequests)(shift, viewer) &&
      !like(EventStats.SwapRequests)(shift, viewer),
  },
  [ConditionCode.SWAP_REQUESTS]: {
    names: texts('Swap requests', 'Demandes d’échange', 'Solicitudes de intercambio'),
    holds: like(EventStats.SwapRequests),
  },
  [ConditionCode.REGULAR_SHIFTS_TO_APPROVE]: {
    names: texts('Shifts to approve', 'Quarts à approuver', 'Turnos por aprobar'),
    holds: like(EventStats.ShiftsToApprove),
  },
  [ConditionCode.DRAFTS]: {
    names: texts('Drafts', 'Brouillons', 'Borradores'),
    holds: ({ isDraft }) => isDraft,
  },
  [ConditionCode.CANCELLED]: {
    names: texts('Cancelled shifts', 'Quarts annulés', 'Turnos cancelados'),
    holds: ({ isCancelled }) => isCancelled,
  },
};

/** What the viewer may see of the time between two moments, and wants to. */
export function selectShifts(
  viewer: Viewer,
  { fromDate = 0, toDate = Infinity }: { fromDate?: number; toDate?: number },
  filters: FilterPayload = {},
): Shift[] {
  const has = (ids: string[] | undefined, id: string | null | undefined) =>
    !ids?.length || (!!id && ids.includes(id));
  const typeOf = (memberId: string | null | undefined) =>
    viewer.company.members.find(({ _id }) => _id === memberId)?.typeId;
  const { forMemberIds, forTeamIds, forSkillIds, forLocationIds } = filters;
  const { memberTypeIds, forConditionCodes, hideDeclinedShifts } = filters;
  return shiftsOf(viewer)
    .filter(
      (shift) =>
        shift.startsAt < toDate &&
        shift.endsAt > fromDate &&
        has(forMemberIds, shift.memberId) &&
        has(forTeamIds, shift.teamId) &&
        has(forSkillIds, shift.skillId) &&
        has(forLocationIds, shift.locationId) &&
        mayView(shift, viewer) &&
        (!memberTypeIds?.length || has(memberTypeIds, typeOf(shift.memberId))) &&
        (!forConditionCodes?.length ||
          forConditionCodes.some((code) => conditions[code]?.holds(shift, viewer))) &&
        !(hideDeclinedShifts && answerOf(shift, viewer.id)?.status === EventAnswerStatus.Refused),
    )
    .sort((a, b) => a.startsAt - b.startsAt);
}

/** The shifts behind a counter. Drafts count only where they are asked for. */
export const selectByStats = (
  viewer: Viewer,
  stats: EventStats,
  period: { fromDate: number; toDate: number },
  filters: FilterPayload,
): Shift[] =>
  selectShifts(viewer, period, filters).filter(
    (shift) => (!shift.isDraft || filters.includeDrafts) && countsAs(stats, shift, viewer),
  );
