import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { WeekDayAvailability } from '@/model/scheduling/availability/WeekDayAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** Whether somebody wants to be asked at other times, too; who never said so does. */
export function ReplacementsRow({ availability }: { availability: WeekDayAvailability }) {
  const { t } = useTranslation();
  const isAllowed = availability.allowReplacementsOutsideAvailabilities ?? true;
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{t('availability:allowReplacementsOutsideAvailabilities')}</Text>
      <Text weight="bold">{t(`formats.boolean.${isAllowed}`)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderColor: theme.colors.grey[200],
    backgroundColor: theme.colors.white,
  },
  label: { flex: 1 },
});
