/*
 * Draws a bottom sheet with a switch for each dashboard setting that is offered to the current
 * member. The rows come from a table built on every render, which ties a key of the workspace's
 * settings to its texts and, for two of them, to a role. A switch shows the stored value and hands
 * its change straight to the workspace, so the sheet keeps no copy and has nothing to save when it
 * is dismissed.
 */
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { WorkspaceDashboardView } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { BottomSheet } from '@/ui/overlay/BottomSheet';

type Setting = {
  /**
   * Picks both the value read and the value written, and is the React key of the row, so a name
   * may stand in the list once.
   */
  name: keyof WorkspaceDashboardView['settings'];
  label: TextKey;
  description: TextKey;
  /**
   * A row that leaves this out is offered, as the destructuring below fills in true.
   */
  isOffered?: boolean;
};

interface Props {
  visible: boolean;
  onDismiss: () => void;
}

/** What the dashboard counts, and what its cards show. */
export function DashboardSettingsSheet({ visible, onDismiss }: Props) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  const values = useWorkspaceContext(({ dashboardView }) => dashboardView.settings);
  // Gets a patch that names just the switched setting, such as { dashboardView: { settings: {
  // showTeam: false } } }.
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  // Shown in this order. The role tests have their counterpart in useDashboardUtils, which drops
  // the same two settings from requests; change both together.
  const settings: Setting[] = [
    {
      name: 'showDrafts',
      label: 'dashboard:settings.showDraftTitle',
      description: 'dashboard:settings.showDraftDescription',
      isOffered: member?.isAdmin || member?.isManager,
    },
    {
      name: 'showTeam',
      label: 'dashboard:settings.showTeamNameTitle',
      description: 'dashboard:settings.showTeamNameDescription',
    },
    {
      name: 'showSublocation',
      label: 'dashboard:settings.showSublocationTitle',
      description: 'dashboard:settings.showSublocationDescription',
    },
    {
      name: 'hideDeclinedShifts',
      label: 'dashboard:settings.hideDeclinedShiftsTitle',
      description: 'dashboard:settings.hideDeclinedShiftsDecription',
      isOffered: member?.isEmployee,
    },
  ];
  return (
    <BottomSheet visible={visible} title={t('dashboard:settings.title')} onDismiss={onDismiss}>
      <View style={styles.rows}>
        {settings.map(
          ({ name, label, description, isOffered = true }) =>
            isOffered && (
              <SwitchRow
                key={name}
                label={t(label)}
                description={t(description)}
                value={values[name]}
                onValueChange={(value) =>
                  updateWorkspace({ dashboardView: { settings: { [name]: value } } })
                }
              />
            ),
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ rows: { gap: 16, paddingBottom: 20 } });
