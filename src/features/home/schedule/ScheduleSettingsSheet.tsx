import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import type { WorkspaceScheduleSettings } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { RadioOption } from '@/ui/controls/RadioOption';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { Text } from '@/ui/Text';

interface Props {
  visible: boolean;
  onDismiss: () => void;
}

/** How the member likes the schedule to be shown. */
export function ScheduleSettingsSheet({ visible, onDismiss }: Props) {
  const { t } = useTranslation();
  const settings = useWorkspaceContext(({ scheduleView }) => scheduleView.settings);
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  const update = (changes: Partial<WorkspaceScheduleSettings>) =>
    updateWorkspace({ scheduleView: { settings: changes } });
  return (
    <BottomSheet visible={visible} title={t('dashboard:settings.title')} onDismiss={onDismiss}>
      <View
        role="radiogroup"
        aria-label={t('schedule:settings.shiftOverTwoDaysDisplay')}
        style={styles.section}
      >
        <Text weight="semiBold">{`${t('schedule:settings.shiftOverTwoDaysDisplay')}:`}</Text>
        {Object.values(ScheduleShiftOverTwoDaysDisplay).map((display) => (
          <RadioOption
            key={display}
            value={display}
            checked={settings.nightShiftsDisplayedOn === display}
            onPress={(nightShiftsDisplayedOn) => update({ nightShiftsDisplayedOn })}
          >
            {t(`schedule:scheduleShiftOverTwoDaysDisplay.${display}`)}
          </RadioOption>
        ))}
      </View>
      <View style={styles.section}>
        <Text weight="semiBold">{`${t('schedule:settings.availableShifts')}:`}</Text>
        <SwitchRow
          label={t('dashboard:settings.hideDeclinedShiftsTitle')}
          description={t('dashboard:settings.hideDeclinedShiftsDecription')}
          value={settings.hideDeclinedShifts}
          onValueChange={(hideDeclinedShifts) => update({ hideDeclinedShifts })}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, paddingBottom: 20 } });
