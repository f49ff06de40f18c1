import { StyleSheet, View } from 'react-native';
import { useClockingSettingsForEvent } from './useClockingSettingsForEvent';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { minutesToDuration } from '@/model/time/instants';
import { formatDurationToShort } from '@/model/time/shortFormats';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

const minutes = [
  ['maxStartEarlyPaidPeriodInM', 'material/timer', 'clocking:paidToleranceBefore'],
  ['maxLeaveLatePaidPeriodInM', 'material/timer', 'clocking:paidToleranceAfter'],
  ['autoAdjustThresholdStartInM', 'material/alarm-on', 'clocking:autoAdjustThresholdStartInM'],
  ['autoAdjustThresholdEndInM', 'material/alarm-on', 'clocking:autoAdjustThresholdEndInM'],
  ['automaticBreakAdjustmentInM', 'material/alarm-on', 'clocking:autoBreakAdjustment'],
  ['roundingInM', 'material/update', 'clocking:rounding'],
] as const;

/** By which rules the service has turned the punched times into paid ones. */
export function ClockingParameters({ event }: { event: ScheduleEvent }) {
  const { t, i18n } = useTranslation();
  const settings = useClockingSettingsForEvent(event);
  const { clocking } = event;
  const used = minutes.filter(([field]) => clocking?.[field]);
  const adjustsBreaks =
    settings?.automaticUnpaidBreakAdjustment?.value === true &&
    !!clocking &&
    clocking.getBreakDurationInM() > 0;
  if (!used.length)
    return (
      <View style={styles.box}>
        <Text color={grey[700]} style={styles.centred}>
          {t('clocking:settingsDeactivated')}
        </Text>
      </View>
    );
  return (
    <View style={styles.box}>
      <Text weight="bold">{t('clocking:parameters')}</Text>
      {used.map(([field, icon, label]) => (
        <Line key={field} icon={icon}>
          {`${t(label)}: ${formatDurationToShort(minutesToDuration(clocking?.[field] ?? 0), i18n.language)}`}
        </Line>
      ))}
      {adjustsBreaks && (
        <Line icon="material/update">
          {`${t('clocking:automaticUnpaidBreakAdjustment')}: ${t('yes')}`}
        </Line>
      )}
    </View>
  );
}

const Line = ({ icon, children }: { icon: string; children: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={16} color={grey[500]} />
    <Text color={grey[700]} style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 15, backgroundColor: grey[100] },
  centred: { textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
