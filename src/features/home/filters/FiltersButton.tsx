import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getScheduleCount } from '@/features/shifts/events/createPayload';
import { useTranslation } from '@/i18n/useTranslation';
import type { OfFilters } from '@/routes/home';
import { MainNavigatorRoute } from '@/routes/main';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { CountBadge } from '@/ui/display/CountBadge';
import { countText } from '@/ui/display/countText';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';

const { highlight, white } = theme.colors;

/** Opens the filters, in a dark header. Its badge counts all that narrows what the screen shows. */
export function FiltersButton({ context }: OfFilters) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const count = useWorkspaceContext(({ globalFilters }) => getScheduleCount(globalFilters));
  const title = t('filters:title');
  return (
    <View>
      <IconButton
        icon="material-community/filter-variant"
        label={count ? `${title}, ${countText(count)}` : title}
        color={white}
        onPress={() => navigation.navigate(MainNavigatorRoute.Filters, { context })}
      />
      <CountBadge color={highlight.high} count={count} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { top: 2, right: -2 } });
