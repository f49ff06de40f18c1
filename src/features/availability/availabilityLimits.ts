import { Duration } from 'luxon';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';

/** How much a member would like to work, two by two as they are shown. */
export const availabilityLimits = [
  {
    name: 'preferredMinHoursPerWeek',
    title: 'availability:minHoursPerWeek',
    inHours: true,
    max: 168,
  },
  {
    name: 'preferredMaxHoursPerWeek',
    title: 'availability:maxHoursPerWeek',
    inHours: true,
    max: 168,
  },
  {
    name: 'preferredMaxHoursPerPayPeriod',
    title: 'availability:maxHoursPerPayPeriod',
    inHours: true,
    max: 168,
  },
  { name: 'preferredMaxWeekDays', title: 'availability:maxDaysPerWeek', inHours: false, max: 5 },
  {
    name: 'preferredMaxWeekendDays',
    title: 'availability:maxDaysPerWeekends',
    inHours: false,
    max: 2,
  },
  {
    name: 'preferredMaxShiftsPerDay',
    title: 'availability:maxShiftsPerDay',
    inHours: false,
    max: 99,
  },
  {
    name: 'preferredMaxShiftsPerWeek',
    title: 'availability:maxShiftsPerWeek',
    inHours: false,
    max: 99,
  },
  {
    name: 'preferredMaxRestingHours',
    title: 'availability:maxRestingHoursPerDay',
    inHours: true,
    max: 24,
  },
] as const;

export type AvailabilityLimit = (typeof availabilityLimits)[number];

/** Writes a limit: "40h", "37h 30m", "3", or that there is none. */
export function useLimitText() {
  const { t, i18n } = useTranslation();
  const { formatDuration } = useLocalization();
  return ({ inHours }: Pick<AvailabilityLimit, 'inHours'>, value: number | null | undefined) => {
    if (value == null) return t('notDefined');
    if (!inHours) return i18n.writeNumber(value);
    return formatDuration(
      Duration.fromObject({ hours: value }),
      Number.isInteger(value) ? 'shortHours' : 'shortTime',
    );
  };
}
