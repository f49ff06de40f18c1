import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { numberToHexColor } from '@/model/organisation/colors';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { black, grey, highlight, primary, white } = theme.colors;

export interface DashboardTileProps {
  title: string;
  icon: string;
  /** Absent until it is known, or where nothing is counted. */
  count?: number;
  /** How many there are besides, as drafts. */
  draftCount?: number;
  newCount?: number;
  /** How urgent it is, as colours of dots. */
  levels?: (number | undefined)[];
  /** Why there is no figure. */
  error?: Error | null;
  onPress: () => void;
}

/** A figure, and the way to what it counts. The figure takes its place without moving anything. */
export function DashboardTile({
  title,
  icon,
  count,
  draftCount,
  newCount = 0,
  levels = [],
  error,
  onPress,
}: DashboardTileProps) {
  const { t } = useTranslation();
  const color = count === 0 ? grey[700] : black;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.figures}>
        <Icon name={icon} size={24} color={grey[600]} />
        {count !== undefined && (
          <Text font="poppins" weight="semiBold" size={20} color={color} style={styles.count}>
            {count}
          </Text>
        )}
        {count !== undefined && draftCount !== undefined && (
          <Text color={grey[700]}>{`(${draftCount})`}</Text>
        )}
        {count === undefined && error && (
          <View role="img" aria-label={getErrorMessage(error)}>
            <Icon name="material-community/alert-circle-outline" size={20} color={highlight.high} />
          </View>
        )}
        {!!count &&
          levels.map((level, place) => (
            <View
              key={place}
              style={[
                styles.dot,
                { backgroundColor: level ? numberToHexColor(level) : highlight.neutral },
              ]}
            />
          ))}
        {newCount > 0 && (
          <View style={styles.badge}>
            <Text size={12} weight="semiBold" color={primary[700]}>
              {t('dashboard:new', { count: newCount })}
            </Text>
          </View>
        )}
      </View>
      <Text weight="medium" color={color}>
        {title}
      </Text>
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
    borderRadius: 8,
    backgroundColor: white,
    ...theme.shadows.card,
  },
  pressed: { opacity: 0.5 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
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
