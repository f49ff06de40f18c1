import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { HOUR } from '../frame/durations';
import type { Texts } from '../frame/languages';
import { isAvailable } from './scheduleAvailabilities';
import type { Shift } from './shifts/Shift';
import { shiftsInWeek, sumHours } from './shifts/workingHours';
import { showMember } from './sideLists';
import type { Viewer } from './Viewer';

type Place = Pick<
  ShiftOptions,
  'eventId' | 'startsAt' | 'endsAt' | 'teamId' | 'skillId' | 'locationId'
>;

const MOST_HOURS = 40;

const warnings = {
  busy: {
    en: 'Already has a shift at that time',
    fr: 'A déjà un quart à ce moment',
    es: 'Ya tiene un turno a esa hora',
  },
  away: {
    en: 'Is not available at that time',
    fr: 'N’est pas disponible à ce moment',
    es: 'No está disponible a esa hora',
  },
  tired: {
    en: 'Would work more than 40 hours that week',
    fr: 'Travaillerait plus de 40 heures cette semaine-là',
    es: 'Trabajaría más de 40 horas esa semana',
  },
} satisfies Record<string, Texts>;

/** Tells of each member how well he or she fits a shift, and what stands against it. */
export function createAffinities(
  place: Place,
  viewer: Viewer,
  skipEventId?: string,
): (member: Json<Member>) => Json<MemberAffinity> {
  const { eventId, startsAt, endsAt, teamId, skillId, locationId } = place;
  const shifts = new Map<string, Shift[]>();
  for (const shift of shiftsInWeek(viewer, startsAt)) {
    const { _id, memberId } = shift;
    if (!memberId || _id === eventId || _id === skipEventId) continue;
    shifts.set(memberId, [...(shifts.get(memberId) ?? []), shift]);
  }

  const findObstacles = (memberId: string, weekWorkingHours: number) => {
    const own = shifts.get(memberId) ?? [];
    const isBusy = own.some((shift) => shift.startsAt < endsAt && shift.endsAt > startsAt);
    const isTired = weekWorkingHours + (endsAt - startsAt) / HOUR > MOST_HOURS;
    return [
      ...(isBusy ? [warnings.busy] : []),
      ...(isAvailable(viewer, memberId, startsAt, endsAt) ? [] : [warnings.away]),
      ...(isTired ? [warnings.tired] : []),
    ];
  };

  return (member) => {
    const matching = (ids: string[] = [], wanted?: string) => ids.filter((id) => id === wanted);
    const has = (ids: string[], wanted: string | undefined) => !wanted || ids.length > 0;
    const matchingTeamIds = matching(member.teamIds, teamId);
    const matchingSkillIds = matching(member.skillIds, skillId);
    const matchingLocationIds = matching(member.locationIds, locationId);
    const weekWorkingHours = sumHours(shifts.get(member._id) ?? []);
    const obstacles = findObstacles(member._id, weekWorkingHours);
    const warningMessages = obstacles.map((texts) => texts[viewer.language]);
    // Overtime speaks against somebody, but does not rule him or her out.
    const isFit =
      obstacles.every((one) => one === warnings.tired) && has(matchingSkillIds, skillId);
    const fitsAll =
      isFit &&
      !obstacles.length &&
      has(matchingTeamIds, teamId) &&
      has(matchingLocationIds, locationId);
    return {
      member: showMember(member, viewer),
      fitsAll,
      fitsAllWithFallbacks: isFit,
      fitsSystemFallbacks: isFit && !fitsAll,
      matchingTeamIds,
      matchingSkillIds,
      matchingLocationIds,
      weekWorkingHours,
      warningMessage: warningMessages[0],
      warningMessages,
    };
  };
}
