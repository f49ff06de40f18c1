import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { EventsToClockUiState } from '@/model/scheduling/clocking/GetEventsToClockResponse';
import { ButtonRow } from '@/ui/ButtonRow';
import { Shield } from '@/ui/overlay/Shield';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import type { PunchKind } from '../punch/sendPunch';
import { PunchButton } from './PunchButton';
import type { BreakPunch } from './useBreak';

interface Props {
  /** What the service allows now. */
  uiState: EventsToClockUiState;
  /** Clocking in and out have to wait. */
  isClockBusy: boolean;
  isBreakBusy: boolean;
  onClock: (kind: PunchKind) => void;
  onBreak: (punch: BreakPunch) => void;
}

export function PunchButtons({ uiState, isClockBusy, isBreakBusy, onClock, onBreak }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const { clockIn, paidBreakIn, unpaidBreakIn, breakOut, clockOut } = uiState;

  const startsBreak = paidBreakIn || unpaidBreakIn;

  const startBreak = () => {
    if (!paidBreakIn || !unpaidBreakIn)
      return onBreak(paidBreakIn ? 'paidBreakIn' : 'unpaidBreakIn');
    showActionSheet({
      options: [
        {
          text: t('clocking:beginUnpaidBreak'),
          icon: 'material/restaurant',
          handler: () => onBreak('unpaidBreakIn'),
        },
        {
          text: t('clocking:beginPaidBreak'),
          icon: 'custom/free-breakfast',
          handler: () => onBreak('paidBreakIn'),
        },
        { text: t('actionsheet.cancel'), cancelOption: true },
      ],
    });
  };
  return (
    <ButtonRow style={styles.row}>
      {clockIn && (
        <PunchButton
          look="start"
          icon="material-community/timer-outline"
          isBusy={isClockBusy}
          onPress={() => onClock('in')}
        >
          {t('clocking:clockIn')}
        </PunchButton>
      )}
      {startsBreak && (
        <PunchButton
          key="break"
          look="pause"
          icon="material-community/pause-circle-outline"
          isBusy={isBreakBusy}
          onPress={startBreak}
        >
          {t('clocking:startBreak')}
        </PunchButton>
      )}
      {breakOut && (
        <PunchButton
          // What takes the other one's place keeps its focus.
          key={startsBreak ? 'breakOut' : 'break'}
          look="start"
          icon="material-community/timer-outline"
          isBusy={isBreakBusy}
          onPress={() => onBreak('breakOut')}
        >
          {t('clocking:endBreak')}
        </PunchButton>
      )}
      {clockOut && (
        <PunchButton
          look="stop"
          icon="material-community/stop-circle-outline"
          isBusy={isClockBusy}
          onPress={() => onClock('out')}
        >
          {t('clocking:clockOut')}
        </PunchButton>
      )}
      <Shield key={Object.values(uiState).join()} />
    </ButtonRow>
  );
}

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 } });
