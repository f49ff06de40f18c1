import type { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DateGrid } from '@/ui/controls/DateGrid';
import { IconButton } from '@/ui/IconButton';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PickerActions } from '@/ui/selection/PickerActions';
import { Text } from '@/ui/Text';
import { useLargeText } from '@/ui/useLargeText';
import { useToday } from '@/ui/useNow';

interface Props {
  visible: boolean;
  selectedDate: DateTime;
  onCancel: () => void;
  /** With the first day of the month. */
  onSelectDate: (month: DateTime) => void;
}

/** How far away from this year a month can be. */
const YEARS = 10;

/** Goes to any month without turning over all that lie between. */
export function CalendarMonthBottomSheet({ visible, onCancel, ...months }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet visible={visible} label={t('select')} onDismiss={onCancel}>
      <Months {...months} onCancel={onCancel} />
    </BottomSheet>
  );
}

/** Each time that the sheet opens it starts with the month behind it. */
function Months({ selectedDate, onCancel, onSelectDate }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const today = useToday();
  const isLarge = useLargeText();
  const [month, setMonth] = useState(() => selectedDate.startOf('month'));
  const turn = (years: number) => setMonth(month.plus({ years }));
  return (
    <>
      <View style={styles.years}>
        <IconButton
          icon="material-community/chevron-left"
          label={t('previous')}
          disabled={month.year <= today.year - YEARS}
          onPress={() => turn(-1)}
        />
        <Text weight="semiBold" size={16}>
          {month.toFormat('yyyy')}
        </Text>
        <IconButton
          icon="material-community/chevron-right"
          label={t('next')}
          disabled={month.year >= today.year + YEARS}
          onPress={() => turn(1)}
        />
      </View>
      <DateGrid
        dates={Array.from({ length: 12 }, (_, index) => month.set({ month: index + 1 }))}
        format={{ month: isLarge ? 'short' : 'long' }}
        isCurrent={(date) => date.hasSame(today, 'month')}
        isSelected={(date) => date.equals(month)}
        onSelect={setMonth}
      />
      <PickerActions onCancel={onCancel} onSelect={() => onSelectDate(month)} />
    </>
  );
}

const styles = StyleSheet.create({
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
});
