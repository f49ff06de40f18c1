import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { MainNavigatorRoute } from '@/routes/main';
import { Button } from '@/ui/Button';
import { type ActionCode, ScheduleEventCustomActionCode } from '../commands/ActionCode';
import { useEditRight } from '../events/useEditRight';
import { assessClocking } from './assessClocking';
import type { RunAction } from '../commands/useRunAction';

const { ClockingAdjust } = MainNavigatorRoute;
const { CLOCKING_VALIDATION } = ScheduleEventCustomActionCode;

interface Props {
  event: ScheduleEvent;
  run: RunAction;
  runningCode?: ActionCode;
}

/** Settles the hours of a shift, or that nobody came. */
export function ValidationButtons({ event, run, runningCode }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const canEdit = useEditRight()(event);
  const { isAbsent, canValidate, canAdjust } = assessClocking(event);
  if (!canEdit) return null;
  return (
    <View style={styles.row}>
      {canValidate && (
        <Button
          color="tonal"
          fullWidth={false}
          loading={runningCode === CLOCKING_VALIDATION}
          style={styles.button}
          onPress={() => void run(CLOCKING_VALIDATION)}
        >
          {t(
            isAbsent && event.isClockingEnabled
              ? 'event:detail.validate_absence_title'
              : 'event:detail.approve',
          )}
        </Button>
      )}
      {canAdjust && (
        <Button
          color="primary"
          fullWidth={false}
          style={styles.button}
          onPress={() => navigation.navigate(ClockingAdjust, { eventId: event._id })}
        >
          {t('event:detail.adjust')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 16 },
  button: { flexGrow: 1 },
});
