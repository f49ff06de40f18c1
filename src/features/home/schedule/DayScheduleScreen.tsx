import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FiltersButton } from '../filters/FiltersButton';
import { QuickActionsFab } from '../quickActions/QuickActionsFab';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';
import { CalendarHeader } from './CalendarHeader';
import { DayEventList } from './DayEventList';
import { useScheduleContext } from './ScheduleContext';
import { ScheduleSettingsSheet } from './ScheduleSettingsSheet';

const { grey, white } = theme.colors;

export function DayScheduleScreen() {
  const { t } = useTranslation();
  const { selectedDate } = useScheduleContext();
  const [hasSettings, setHasSettings] = useState(false);
  const [hasActions, setHasActions] = useState(false);
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          headerRight: () => (
            <View style={styles.actions}>
              <FiltersButton context="schedule" />
              <IconButton
                icon="material-community/cog-outline"
                label={t('dashboard:settings.title')}
                color={white}
                onPress={() => setHasSettings(true)}
              />
            </View>
          ),
        }}
      />
      <CalendarHeader />
      <View style={styles.day}>
        {/* Each day is read from its top. */}
        <DayEventList key={selectedDate.toMillis()} forDate={selectedDate} />
        <QuickActionsFab open={hasActions} onOpenChange={setHasActions} />
      </View>
      <ScheduleSettingsSheet visible={hasSettings} onDismiss={() => setHasSettings(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  actions: { flexDirection: 'row' },
  day: { flex: 1, borderTopWidth: 1, borderColor: grey[200] },
});
