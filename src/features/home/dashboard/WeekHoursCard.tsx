/*
 * Shows the hours of this week and the next in one line, on a card that is a single button. It
 * fetches nothing: the caller supplies the title, the numbers and the action, and says with
 * `isUnknown` when the numbers must not be believed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { formatHours } from '@/model/formatting/formatHours';
import { Icon } from '@/ui/Icon';
import { RowArrow } from '@/ui/RowArrow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary, white } = theme.colors;

interface Props {
  title: string;
  /**
   * If absent while the hours are known, it counts as 0.
   */
  thisWeek?: number;
  nextWeek?: number;
  /** They are on their way, or cannot be had. */
  isUnknown?: boolean;
  onPress: () => void;
}

/** How much the member works, and the way to all the shifts. */
export function WeekHoursCard({ title, thisWeek, nextWeek, isUnknown, onPress }: Props) {
  const { t } = useTranslation();
  // `isUnknown` wins over any number, so a dash never looks like a week without work. Otherwise an
  // undefined value falls back to 0: known figures without `nextWeek` show zero hours, not a dash.
  const format = (hours = 0) => (isUnknown ? '–' : formatHours(hours));
  const hours = [
    `${format(thisWeek)} ${t('dashboard:thisweek')}`,
    `${format(nextWeek)} ${t('dashboard:nextweek')}`,
  ];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Icon name="material-community/calendar-clock-outline" size={28} color={primary[500]} />
      <View style={styles.texts}>
        <Text weight="bold" size={16}>
          {title}
        </Text>
        <Text color={grey[700]}>{hours.join(' / ')}</Text>
      </View>
      <RowArrow />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: white,
    ...theme.shadows.card,
  },
  pressed: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
});
