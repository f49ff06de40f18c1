import { StyleSheet, View } from 'react-native';
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { formatPremium } from '@/model/formatting/formatPremium';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import type { OvertimeEntry } from '@/model/scheduling/premium/OvertimeEntry';
import { OvertimeCalculation } from '@/model/scheduling/premium/OvertimeRule';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, white } = theme.colors;

/** What a manager has given for a whole week. */
export function WeeklyPremiumsTable({ entries }: { entries: OvertimeEntry[] }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { formatDuration, formatMoney } = useLocalization();
  const { data: types = [] } = useRead({
    ...leaveRequestsService.getTypes.query(),
    enabled: entries.some(({ leaveRequestTypeId }) => leaveRequestTypeId),
    ...seldomChanges,
  });

  /** An amount is the total itself. */
  const writeRule = ({ calculationType, calculationAmount = 0 }: OvertimeEntry) =>
    calculationType && calculationType !== OvertimeCalculation.AMOUNT
      ? ` (${formatPremium({ calculationType, calculationAmount })})`
      : '';
  const writeTreatment = ({ leaveRequestTypeId }: OvertimeEntry) => {
    if (!leaveRequestTypeId) return t('timesheet:paid');
    const bank = types.find(({ _id }) => _id === leaveRequestTypeId);
    return bank ? `${t('timesheet:banked')} (${nameOf(bank)})` : t('timesheet:banked');
  };
  return (
    <View style={styles.table}>
      <Text role="heading" size={11} weight="bold" color={grey[700]} style={styles.title}>
        {t('timesheet:overtimeEntries')}
      </Text>
      {entries.map((entry, place) => (
        <View key={place} style={styles.line}>
          {[
            [t('timesheet:note'), `${entry.note ?? ''}${writeRule(entry)}`],
            [t('timesheet:treatment'), writeTreatment(entry)],
            [
              t('timesheet:duration'),
              entry.overtime ? formatDuration(entry.overtimeDuration) : '-',
            ],
            [t('timesheet:total'), formatMoney(entry.paidAmount ?? 0)],
          ].map(([caption, value], column) => (
            <View key={caption} style={column < 2 ? styles.wide : styles.narrow}>
              <Text size={11} color={grey[700]} numberOfLines={1}>
                {caption}
              </Text>
              <Text
                size={12}
                weight={column === 3 ? 'bold' : undefined}
                style={entry.isDeleted && styles.deleted}
              >
                {value}
              </Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 8, marginTop: 12, padding: 16, backgroundColor: white },
  title: { textTransform: 'uppercase' },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  wide: { flexGrow: 3, flexBasis: 80, gap: 2 },
  narrow: { flexGrow: 1, flexBasis: 56, gap: 2 },
  deleted: { textDecorationLine: 'line-through' },
});
