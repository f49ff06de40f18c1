import { StyleSheet, View } from 'react-native';
import { useShiftClock } from '@/features/shifts/hours/useShiftClock';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useLocalization } from '@/model/formatting/useLocalization';
import type {
  EventClocking,
  EventClockingWithPremiums,
} from '@/model/scheduling/clocking/EventClocking';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keyPremiums } from '@/model/scheduling/premium/keyPremiums';
import { minutesToDuration } from '@/model/time/instants';
import { usePermissions } from '@/session/company/usePermissions';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { black, grey, white } = theme.colors;

interface Props {
  event: ScheduleEvent;
  /** What the corrected hours would pay. */
  preview: EventClockingWithPremiums;
  /** Other hours are set by now, and their answer is still to come. */
  isOutdated: boolean;
}

/** What the shift pays, before the correction and after it. */
export function AdjustClockingSummary({ event, preview, isOutdated }: Props) {
  const { t } = useTranslation();
  const { formatDuration, formatMoney, getLocalizedValue } = useLocalization();
  const writeTime = useShiftClock(event);
  const { getHasPermission } = usePermissions();
  const { clocking, premiums } = event;
  const paidAfter = new Map(keyPremiums(preview.premiums));
  const countBreaks = (isPaying: boolean) =>
    clocking?.breaks?.filter((one) => one.isPaying === isPaying).length ?? 0;

  const writeSpan = (of?: EventClocking) => {
    const [start, end] = [writeTime(of?.in?.at), writeTime(of?.out?.at)];
    return start || end ? `${start ?? ''} - ${end ?? ''}` : '';
  };
  const writeMinutes = (minutes = 0) => t('formats.date.minutes', { count: Math.trunc(minutes) });
  const writeLength = (minutes = 0) => formatDuration(minutesToDuration(minutes));
  const compare = (write: (of?: EventClocking) => string) =>
    [write(clocking), write(preview)] as const;

  const lines: [title: string, before: string, after: string][] = [
    [t('clocking:adjustClocking.clockedTime'), ...compare(writeSpan)],
    ['', '', writeLength(preview.durationInM)],
    [
      t('clocking:adjustClocking.unpaidBreaks', { count: countBreaks(false) }),
      ...compare((of) => `- ${writeMinutes(of?.breakDurationInM)}`),
    ],
    [
      t('clocking:adjustClocking.paidBreaks', { count: countBreaks(true) }),
      ...compare((of) => writeMinutes(of?.getRealPaidBreakDurationInM())),
    ],
    ...(getHasPermission(PermissionCode.VIEW_FINANCE, ResourceTypeCode.TIMESHEET)
      ? keyPremiums(premiums).map(([key, { names, paidAmount = 0 }]): [string, string, string] => [
          getLocalizedValue(names),
          formatMoney(paidAmount),
          formatMoney(paidAfter.get(key)?.paidAmount ?? 0),
        ])
      : []),
    [
      t('clocking:adjustClocking.preparationTime'),
      ...compare((of) => `+ ${writeMinutes(of?.extraPaidTimeInM)}`),
    ],
    [t('clocking:adjustClocking.paidTime'), ...compare((of) => writeLength(of?.paidDurationInM))],
  ];
  return (
    <View style={styles.card}>
      <Text role="heading" size={16} weight="bold">
        {t('clocking:adjustClocking.totalTitle')}
      </Text>
      {lines.map(([title, before, after], place) => (
        <View key={place} style={!title && styles.further}>
          {!!title && (
            <Text size={12} weight="medium" color={grey[700]}>
              {title}
            </Text>
          )}
          <View style={styles.line}>
            <Text color={grey[700]} style={styles.column}>
              {before}
            </Text>
            <Text
              weight={place === lines.length - 1 ? 'bold' : undefined}
              color={black}
              style={[styles.column, styles.after, isOutdated && styles.outdated]}
            >
              {after}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderRadius: 8, backgroundColor: white },
  /** Belongs to the line above. */
  further: { marginTop: -10 },
  line: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  after: { textAlign: 'right' },
  outdated: { opacity: 0.4 },
});
