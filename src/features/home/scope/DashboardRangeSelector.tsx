import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { DaysFilterOptions } from '@/session/company/Workspace';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Icon } from '@/ui/Icon';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useDashboardContext } from './DashboardContext';
import { DashboardCustomRangeDialog } from './DashboardCustomRangeDialog';
import { useDashboardUtils } from './useDashboardUtils';

const { WEEK, TWO_WEEKS, MONTH, QUARTER, CUSTOM } = DaysFilterOptions;

/** How far the dashboard looks, and the way to change it. */
export function DashboardRangeSelector() {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { showActionSheet } = useActionSheet();
  const { update } = useDashboardContext();
  const { fromDate, toDate } = useDashboardUtils();
  const range = useWorkspaceContext(({ dashboardView }) => dashboardView.timeRange);
  const updateWorkspace = useWorkspaceContext((workspace) => workspace.updateWorkspace);
  const [isChoosing, setIsChoosing] = useState(false);

  const select = (timeRange: DaysFilterOptions) =>
    updateWorkspace({ dashboardView: { timeRange } });
  const nameOf = (value: DaysFilterOptions) => t('dashboard:daysCount', { value });
  const offer = () =>
    showActionSheet({
      options: [
        ...[WEEK, TWO_WEEKS, MONTH, QUARTER].map((value) => ({
          text: nameOf(value),
          handler: () => select(value),
        })),
        { text: t('dashboard:personalized'), handler: () => setIsChoosing(true) },
        { text: t('common:cancel'), cancelOption: true },
      ],
    });
  return (
    <>
      <Pressable
        role="button"
        onPress={offer}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text weight="semiBold">
          {range === CUSTOM ? `${formatDate(fromDate)} - ${formatDate(toDate)}` : nameOf(range)}
        </Text>
        <Icon name="material/expand-more" size={24} color={theme.colors.grey[600]} />
      </Pressable>
      <DashboardCustomRangeDialog
        isVisible={isChoosing}
        onClose={(chosen) => {
          setIsChoosing(false);
          if (!chosen) return;
          select(CUSTOM);
          update({ customFromDate: chosen.from, customToDate: chosen.to });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Its touch area reaches into the gaps around.
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, marginVertical: -8 },
  pressed: { opacity: 0.5 },
});
