import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { OfShift } from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { theme } from '@/ui/theme';
import { useEvent } from '../events/useEvent';
import { useEventActions } from '../events/useEventActions';
import { EventDetailMenu } from './EventDetailMenu';
import { EventInfoCard } from './EventInfoCard';
import { useRunAction } from './useRunAction';

/** The alert is there first. */
const CLOSING_DELAY = 500;

interface Props {
  route: { params: OfShift };
}

/** One shift: when, where and with whom, in which state, and what it asks of the person. */
export default function EventDetailScreen({ route }: Props) {
  const { eventId } = route.params;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { event, error, refreshEvent } = useEvent({
    eventId,
    onError: () => setTimeout(() => navigation.isFocused() && navigation.goBack(), CLOSING_DELAY),
  });
  const { eventActions } = useEventActions(eventId);
  const run = useRunAction(event, refreshEvent);

  if (!event) return <NotLoaded />;
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          title: t(titleOf(event)),
          headerRight: () => <EventDetailMenu event={event} actions={eventActions} run={run} />,
        }}
      />
      <View style={styles.screen}>
        <RefreshScrollView onRefresh={refreshEvent}>
          <EventInfoCard event={event} />
        </RefreshScrollView>
        {error && <StaleNotice error={error} />}
      </View>
    </View>
  );
}

function titleOf({ isOpen, isReplacement }: { isOpen: boolean; isReplacement: boolean }) {
  if (isOpen) return 'event:detail.titleOpen';
  return isReplacement ? 'event:detail.titleReplacement' : 'event:detail.title';
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
});
