import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { theme } from '@/ui/theme';
import type { EventActionItem } from '../card/arrangeActions';
import { EventActionButtons } from '../card/EventActionButtons';

interface Props {
  event: ScheduleEventWithRelations;
  actions: readonly EventActionItem[];
  hasPermissionToEdit: boolean;
  /** Keeps the place of the buttons: they would cover what somebody is about to press. */
  isLoading: boolean;
}

/** The answer that a shift waits for, always within reach of the thumb. */
export function EventDetailBar({ event, actions, hasPermissionToEdit, isLoading }: Props) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  if (!isLoading && !actions.length) return null;
  return (
    <View style={[styles.bar, { paddingBottom: 15 + (bottom || 15) }]}>
      {isLoading ? (
        <ActivityIndicator color={theme.colors.primary[400]} />
      ) : (
        <EventActionButtons
          event={event}
          actions={actions}
          hasPermissionToEdit={hasPermissionToEdit}
          onSuccess={(code) => {
            if (code === EventActionCode.ANSWER_YES_AS_MANAGER) navigation.goBack();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 89,
    justifyContent: 'center',
    paddingTop: 15,
    paddingHorizontal: 15,
    backgroundColor: theme.colors.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.15,
    shadowRadius: 4,
    elevation: 8,
  },
});
