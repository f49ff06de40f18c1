import { StyleSheet, View } from 'react-native';
import { useShiftClock } from '@/features/shifts/hours/useShiftClock';
import { useTranslation } from '@/i18n/useTranslation';
import { formatPremium } from '@/model/formatting/formatPremium';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import {
  type EventPremium,
  PremiumCalculationType,
} from '@/model/scheduling/clocking/EventPremium';
import type { TimesheetByDayEvent } from '@/model/scheduling/timesheet/TimesheetByPeriod';
import { minutesToDuration, toDuration } from '@/model/time/instants';
import { Icon } from '@/ui/Icon';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ValidatedBadge } from '../ValidatedBadge';
import { FigureRow, useIsStacked } from './FigureRow';

const { black, grey, white } = theme.colors;

interface Props {
  event: TimesheetByDayEvent;
  onPress: () => void;
}

const none = minutesToDuration(0);

/** A shift as it was worked, with what it earns. */
export function TimesheetEventRow({ event, onPress }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { formatDuration, formatMoney } = useLocalization();
  const writeTime = useShiftClock(event);
  const { clocking, skill, premiums = [] } = event;
  const { in: start, out: end } = clocking ?? {};
  const total = (event.regularPaidAmount ?? 0) + (event.overtimePaidAmount ?? 0);
  return (
    <PressableRow onPress={onPress} style={styles.row}>
      <View style={[styles.bar, { backgroundColor: skill?.getColorToHex() ?? black }]} />
      <FigureRow
        figures={[
          {
            caption: t('timesheet:totalTimeReg'),
            value: formatDuration(event.regularHoursDuration ?? none),
          },
          {
            caption: t('timesheet:totalTimeOver'),
            value: formatDuration(event.overtimeHoursDuration ?? none),
          },
          { caption: t('timesheet:total'), value: formatMoney(total) },
        ]}
        badge={<ValidatedBadge isValidated={event.isClockingValidated} />}
      >
        <View style={styles.title}>
          <Text weight="bold" numberOfLines={1} style={styles.name}>
            {skill && nameOf(skill)}
          </Text>
          {(!!start?.note || !!end?.note) && (
            <Icon inText name="material-community/message-text" size={12} color={black} />
          )}
        </View>
        <Text size={13} color={grey[700]}>
          {`${writeTime(start?.at) ?? ''} - ${writeTime(end?.at) ?? ''}`}
        </Text>
      </FigureRow>
      {premiums.map((premium, place) => (
        <PremiumLine key={premium._id ?? place} premium={premium} />
      ))}
    </PressableRow>
  );
}

const hourly = new Set([
  PremiumCalculationType.HOURLY_BONUS,
  PremiumCalculationType.HOURLY_MULTIPLIER,
]);

function PremiumLine({ premium }: { premium: EventPremium }) {
  const { formatDuration, formatMoney } = useLocalization();
  const nameOf = useNameOf();
  const isStacked = useIsStacked();
  const { calculationType, paidAmount = 0, paidDuration } = premium;
  const duration = hourly.has(calculationType) ? toDuration(paidDuration) : undefined;
  return (
    <View style={styles.premium}>
      <View style={styles.premiumName}>
        <Icon inText name="custom/premium" size={18} color={grey[700]} />
        <Text size={13} numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {`${nameOf(premium)} `}
          <Text size={11} color={grey[700]}>
            {duration && `(${formatDuration(duration)}) `}
            {`(${formatPremium(premium)})`}
          </Text>
        </Text>
      </View>
      <Text
        size={13}
        color={black}
        style={!isStacked && styles.premiumAmount}
      >{`+${formatMoney(paidAmount)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
  bar: { position: 'absolute', top: 0, bottom: 0, start: 0, width: 5 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  premium: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingEnd: 22 },
  // As wide as what stands before the totals above, so that the amounts are in one column.
  premiumName: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    flexGrow: 2,
    flexShrink: 1,
    flexBasis: 126,
  },
  premiumAmount: { flexGrow: 1, flexBasis: 0 },
});
