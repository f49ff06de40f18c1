import type { DateTime } from 'luxon';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useNow } from '@/ui/useNow';

/** Heads the messages of one day. */
export function DayLabel({ day }: { day: DateTime }) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  // Messages have the times of this device; the running minute ends with the present one.
  const today = useNow().minus(1).startOf('day');
  const name = () => {
    if (day >= today) return t('dashboard:today');
    if (day >= today.minus({ days: 1 })) return t('dashboard:yesterday');
    return formatDate(day, dateFormats.mediumWithWeekday);
  };
  return (
    <Text size={11} weight="medium" color={theme.colors.grey[700]} style={styles.label}>
      {name()}
    </Text>
  );
}

const styles = StyleSheet.create({ label: { paddingVertical: 12, textAlign: 'center' } });
