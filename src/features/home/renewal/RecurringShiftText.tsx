import { useEventDisplayTexts } from '@/features/shifts/texts/useEventDisplayTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { keepTogether } from '@/model/formatting/keepTogether';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** What is done where, and how often. */
export function RecurringShiftText({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { recurrence } = useEventDisplayTexts(event);
  const { code, location, skill } = event;
  return (
    <>
      <Text>
        {skill && nameOf(skill)}
        {skill && location && <Text weight="bold"> — </Text>}
        {location?.getName()}
      </Text>
      {!!recurrence && (
        <Text size={13} color={theme.colors.grey[700]}>
          {recurrence}
          {!!code && ` (${t('fields.id')}: ${keepTogether(code)})`}
        </Text>
      )}
    </>
  );
}
