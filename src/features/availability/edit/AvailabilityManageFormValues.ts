import type { DateTime } from 'luxon';
import type { SimplifiedLocation } from '@/model/organisation/Location';
import type { SimplifiedSkill } from '@/model/organisation/Skill';
import type { SimplifiedTeam } from '@/model/organisation/Team';
import type { WeekDayAvailabilityBody } from '@/model/scheduling/availability/endpoints';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWeek,
  WeekDayAvailabilityWithRelations,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { type AvailabilityLimit, availabilityLimits } from '../availabilityLimits';
import { readWeeks, resizeWeeks } from './editWeeks';

type Limits = Record<AvailabilityLimit['name'], number | null>;

export type AvailabilityManageFormValues = Limits & {
  name: string;
  note: string;
  /** The first day, and the last if there is one, by the company's calendar. */
  fromDate: DateTime;
  toDate: DateTime | null;
  /** They repeat in turn. */
  weeks: readonly WeekDayAvailabilityWeek[];
  allowReplacementsOutsideAvailabilities: boolean;
  preferredTeams: readonly SimplifiedTeam[];
  preferredSkills: readonly SimplifiedSkill[];
  preferredLocations: readonly SimplifiedLocation[];
};

const readLimits = (read: (name: AvailabilityLimit['name']) => number | null | undefined) =>
  Object.fromEntries(availabilityLimits.map(({ name }) => [name, read(name) ?? null])) as Limits;

interface Start {
  /** What is changed, or what a new one is like; null when there is nothing yet. */
  availability: WeekDayAvailabilityWithRelations | null;
  isNew: boolean;
  /** The first day of the company's week. */
  weekStart: DateTime;
  readDay: (ms: number) => DateTime;
}

/** What the form starts with. */
export function createValues({
  availability,
  isNew,
  weekStart,
  readDay,
}: Start): AvailabilityManageFormValues {
  const { name, fromDate, toDate } = (!isNew && availability) || {};
  const weeks = readWeeks(availability?.weeks ?? []);
  return {
    name: name ?? '',
    note: '',
    fromDate: fromDate == null ? weekStart : readDay(fromDate).startOf('day'),
    // Some end with the midnight after the last day.
    toDate: toDate == null ? null : readDay(toDate - 1).startOf('day'),
    weeks: resizeWeeks(weeks, weeks.length || 1),
    allowReplacementsOutsideAvailabilities:
      availability?.allowReplacementsOutsideAvailabilities ?? true,
    ...readLimits((limit) => availability?.[limit]),
    preferredTeams: availability?.preferredTeams ?? [],
    preferredSkills: availability?.preferredSkills ?? [],
    preferredLocations: availability?.preferredLocations ?? [],
  };
}

/** The first day on which an availability can end: its weeks have all been there once. */
export const getEarliestEnd = ({
  fromDate,
  weeks,
}: Pick<AvailabilityManageFormValues, 'fromDate' | 'weeks'>): DateTime =>
  fromDate.plus({ weeks: weeks.length }).minus({ days: 1 });

const idsOf = (items: readonly { _id: string }[]) => items.map(({ _id }) => _id);

/** What is sent. */
export function createBody(values: AvailabilityManageFormValues): WeekDayAvailabilityBody {
  const { fromDate, toDate, weeks, name, note } = values;
  return {
    weeks: [...weeks],
    fromDate: fromDate.startOf('day').toMillis(),
    toDate: toDate?.endOf('day').toMillis(),
    allowReplacementsOutsideAvailabilities: values.allowReplacementsOutsideAvailabilities,
    ...readLimits((limit) => values[limit]),
    preferredTeamIds: idsOf(values.preferredTeams),
    preferredSkillIds: idsOf(values.preferredSkills),
    preferredLocationIds: idsOf(values.preferredLocations),
    name,
    note,
  };
}

/** What is sent of a change: an earlier note stays until there is another, and an end that is no more goes. */
export function createUpdate(
  { note, toDate, ...body }: WeekDayAvailabilityBody,
  former: Pick<WeekDayAvailability, 'toDate'>,
): WeekDayAvailabilityBody {
  return {
    ...body,
    toDate: toDate ?? (former.toDate == null ? undefined : null),
    ...(note && { note }),
  };
}
