import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { type Expense, ExpenseStatus } from '@/model/scheduling/expense/Expense';
import { Icon } from '@/ui/Icon';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, highlight, white } = theme.colors;

interface Props {
  expense: Expense;
  onPress: () => void;
}

export function MemberExpenseItem({ expense, onPress }: Props) {
  const { t } = useTranslation();
  const { formatDate, formatMoney } = useLocalization();
  const nameOf = useNameOf();
  const { type, amount, dateTime, status } = expense;
  return (
    <PressableRow onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <Text weight="bold" style={styles.type}>
          {nameOf(type)}
        </Text>
        <Text weight="bold">{formatMoney(amount)}</Text>
      </View>
      <Text color={grey[700]}>{formatDate(dateTime, dateFormats.mediumWithWeekday)}</Text>
      {status && (
        <View style={styles.status}>
          {status === ExpenseStatus.APPROVED && (
            <Icon inText name="material/check-circle" size={16} color={highlight.good} />
          )}
          <Text>{t(`expenses:list.${status}`)}</Text>
        </View>
      )}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
  line: { flexDirection: 'row', gap: 12 },
  type: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
