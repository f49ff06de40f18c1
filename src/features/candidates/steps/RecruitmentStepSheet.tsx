import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { RecruitmentStepOption } from '@/model/scheduling/candidate/endpoints';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { BottomSheetFlatList } from '@/ui/overlay/BottomSheetFlatList';
import { useIsHeld } from '@/ui/overlay/useIsHeld';
import { PressableRow } from '@/ui/PressableRow';
import { theme } from '@/ui/theme';
import { RecruitmentStepChip } from './RecruitmentStepChip';

interface Props {
  steps: readonly RecruitmentStepOption[];
  visible: boolean;
  /** The chosen step is being saved: the sheet waits for it. */
  isBusy: boolean;
  onDismiss: () => void;
  onStatusChange: (option: RecruitmentStepOption) => void;
}

/** Moves a candidate to another of the company's steps. */
export function RecruitmentStepSheet({ visible, isBusy, onDismiss, ...list }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      visible={visible}
      title={t('fields.status')}
      onDismiss={useIsHeld(isBusy) ? undefined : onDismiss}
      hasList
    >
      <Steps {...list} isBusy={isBusy} />
    </BottomSheet>
  );
}

function Steps({ steps, isBusy, onStatusChange }: Omit<Props, 'visible' | 'onDismiss'>) {
  const [chosen, setChosen] = useState<RecruitmentStepOption>();
  const choose = (option: RecruitmentStepOption) => {
    setChosen(option);
    onStatusChange(option);
  };
  return (
    <BottomSheetFlatList
      data={steps}
      keyExtractor={({ recruitmentStep }) => JSON.stringify(recruitmentStep)}
      renderItem={({ item }) => (
        <PressableRow disabled={isBusy} onPress={() => choose(item)} style={styles.row}>
          <RecruitmentStepChip step={item} style={styles.chip} />
          {isBusy && item === chosen && (
            <ActivityIndicator size="small" color={theme.colors.primary[400]} />
          )}
        </PressableRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  chip: { flexShrink: 1, maxWidth: '100%' },
});
