import { useTranslation } from '@/i18n/useTranslation';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { BottomSheet } from '@/ui/overlay/BottomSheet';

interface Props {
  visible: boolean;
  excludeIgnored: boolean;
  onDismiss: () => void;
  onIgnoreChange: () => void;
}

export function CandidateListSettingsSheet({
  visible,
  excludeIgnored,
  onDismiss,
  onIgnoreChange,
}: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      visible={visible}
      title={t('event:candidateList.bottomSheet.title')}
      onDismiss={onDismiss}
    >
      <SwitchRow
        label={t('event:candidateList.bottomSheet.excludeIgnored')}
        value={excludeIgnored}
        onValueChange={onIgnoreChange}
      />
    </BottomSheet>
  );
}
