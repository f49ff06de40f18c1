import { useTranslation } from '@/i18n/useTranslation';
import { formatHours } from '@/model/formatting/formatHours';
import type { AvailabilityPreferences } from '@/model/scheduling/availability/WeekDayAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const LIMITS = [
  'preferredMaxHoursPerPayPeriod',
  'preferredMaxHoursPerWeek',
  'preferredMinHoursPerWeek',
  'preferredMaxShiftsPerDay',
  'preferredMaxShiftsPerWeek',
  'preferredMaxWeekDays',
  'preferredMaxWeekendDays',
  'preferredMaxRestingHours',
] as const satisfies (keyof AvailabilityPreferences)[];

interface Props extends Partial<Pick<AvailabilityPreferences, (typeof LIMITS)[number]>> {
  availabilityNote?: string;
}

/** "12h - 30h - Only mornings": how much a member would like to work in a week. */
export function AvailabilityPreferencesLine({ availabilityNote, ...limits }: Props) {
  const { t } = useTranslation();
  if (!availabilityNote && LIMITS.every((name) => limits[name] == null)) return null;
  const hours = (count?: number | null) => (count == null ? t('notDefined') : formatHours(count));
  return (
    <Text size={12} color={theme.colors.grey[700]} numberOfLines={1}>
      {[
        hours(limits.preferredMinHoursPerWeek),
        hours(limits.preferredMaxHoursPerWeek),
        ...(availabilityNote ? [availabilityNote] : []),
      ].join('\u00A0-\u00A0')}
    </Text>
  );
}
