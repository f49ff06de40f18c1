import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { numberToHexColor } from '@/model/organisation/colors';
import { NotificationIcon } from '@/model/organisation/NotificationLevel';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary, white } = theme.colors;

interface Props {
  title: string;
  /** Absent until it is known, or where nothing is counted. */
  count?: number;
  newCount?: number;
  icon: string;
  notificationIcon?: NotificationIcon;
  /** How urgent it is, as the colour of a dot. */
  notificationLevel?: number;
  onPress: () => void;
}

export function DashboardEmployeeTile({
  title,
  count,
  newCount = 0,
  icon,
  notificationIcon,
  notificationLevel,
  onPress,
}: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.figures}>
        <Icon name={icon} size={24} color={grey[700]} />
        {count !== undefined && (
          <Text font="poppins" weight="semiBold" size={20} style={styles.count}>
            {count}
          </Text>
        )}
        {newCount > 0 && (
          <View style={styles.badge}>
            <Text size={12} weight="semiBold" color={primary[700]}>
              {t('dashboard:new', { count: newCount })}
            </Text>
          </View>
        )}
        {!!notificationLevel && notificationIcon !== NotificationIcon.NONE && (
          <View style={[styles.dot, { backgroundColor: numberToHexColor(notificationLevel) }]} />
        )}
      </View>
      <Text weight="medium">{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: 95,
    justifyContent: 'space-between',
    gap: 8,
    padding: 14,
    borderRadius: 12,
    backgroundColor: white,
    ...theme.shadows.card,
  },
  pressed: { opacity: 0.5 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  // Not higher than the icon: the title stays where it is when the figure comes.
  count: { lineHeight: 24 },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: primary[100],
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
