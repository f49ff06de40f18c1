import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';
import { useBusy } from '../useBusy';

const { colors } = theme;

interface Props {
  onRefresh: () => Promise<void>;
  /** Keeps its place free: a row that comes later would move the others. */
  isHidden: boolean;
}

/** What pulling a list down does on a phone, for a mouse and a keyboard. */
export function RefreshRow({ onRefresh, isHidden }: Props) {
  const { t } = useTranslation();
  const [isRefreshing, refresh] = useBusy(onRefresh);
  if (isHidden) return <View style={styles.row} />;
  return (
    <Pressable
      role="button"
      aria-busy={isRefreshing}
      disabled={isRefreshing}
      onPress={refresh}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {isRefreshing ? (
        <ActivityIndicator size={16} color={colors.primary[400]} />
      ) : (
        <Icon inText name="material-community/refresh" size={16} color={colors.grey[700]} />
      )}
      <Text size={12} weight="medium" color={colors.grey[700]}>
        {t('shared:actions.refresh')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
  },
  pressed: { opacity: 0.6 },
});
