import type { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Path, Svg } from '@/platform/svg';
import { IconButton } from '@/ui/IconButton';
import { SearchBar } from '@/ui/SearchBar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { DateFilterValue } from './dateFilter';
import { DateFilterDialog } from './DateFilterDialog';

/** What the colleagues' shifts are narrowed to. */
export type SwapSearch = { text: string; dates: DateFilterValue };

interface Props {
  search: SwapSearch;
  /** Whose days are meant. */
  zone: DateTime['zone'];
  onChange: (search: SwapSearch) => void;
}

const GROUND = theme.colors.primary[100];

export function SwapFilters({ search, zone, onChange }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const [isChoosing, setIsChoosing] = useState(false);
  const { text, dates } = search;
  const setDates = (chosen: DateFilterValue) => onChange({ ...search, dates: chosen });
  const days = [dates.startDate, dates.endDate].flatMap((day) =>
    day ? formatDate(day, dateFormats.mediumWithWeekday) : [],
  );
  return (
    <>
      <SearchBar
        value={text}
        onChangeText={(typed) => onChange({ ...search, text: typed })}
        placeholder={t('event:swap.searchPlaceholder')}
      >
        <IconButton
          icon="material-community/calendar-outline"
          label={t('event:swap.filterDialogTitle')}
          onPress={() => setIsChoosing(true)}
          style={styles.calendar}
        />
      </SearchBar>
      {!!days.length && (
        <>
          <View style={styles.pointer}>
            <Svg width={17} height={8}>
              <Path d="M8.5 0 0 8h17z" fill={GROUND} />
            </Svg>
          </View>
          <View style={styles.bar}>
            <Text style={styles.dates}>
              {`${t('event:swap.filter')}: `}
              <Text weight="bold">{[...new Set(days)].join(' - ')}</Text>
            </Text>
            <IconButton
              icon="material-community/close-circle"
              label={t('shared:actions.reset')}
              onPress={() => setDates({})}
            />
          </View>
        </>
      )}
      <DateFilterDialog
        visible={isChoosing}
        title={t('event:swap.filterDialogTitle')}
        value={dates}
        zone={zone}
        onEditValue={(chosen) => {
          setIsChoosing(false);
          setDates(chosen);
        }}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  calendar: { marginEnd: 8 },
  // Below the middle of the button that opens the calendar.
  pointer: { alignSelf: 'flex-end', marginEnd: 8 + (44 - 17) / 2 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 16,
    paddingEnd: 8,
    backgroundColor: GROUND,
  },
  dates: { flex: 1 },
});
