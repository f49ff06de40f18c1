import { StyleSheet, View } from 'react-native';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { theme } from '@/ui/theme';
import { FiltersButton } from '../filters/FiltersButton';
import { QuickActionsFab } from '../quickActions/QuickActionsFab';
import { CalendarHeader } from './CalendarHeader';
import { DayEventList } from './DayEventList';
import { useScheduleContext } from './ScheduleContext';
import { ScheduleSettingsSheet } from './ScheduleSettingsSheet';

const { grey, white } = theme.colors;

export function DayScheduleScreen() {
  const { selectedDate } = useScheduleContext();
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          headerRight: () => (
            <View style={styles.actions}>
              <FiltersButton context="schedule" />
              <SettingsButton Sheet={ScheduleSettingsSheet} />
            </View>
          ),
        }}
      />
      <CalendarHeader />
      <View style={styles.day}>
        {/* Each day is read from its top. */}
        <DayEventList key={selectedDate.toMillis()} forDate={selectedDate} />
        <QuickActionsFab />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  actions: { flexDirection: 'row' },
  day: { flex: 1, borderTopWidth: 1, borderColor: grey[200] },
});
