import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { BottomSheetActions } from '../overlay/BottomSheetActions';
import { useIsHeld } from '../overlay/useIsHeld';

interface Props {
  /** What the main button says; "Select" when absent. */
  label?: string;
  disabled?: boolean;
  /** What was chosen is on its way. */
  loading?: boolean;
  onCancel: () => void;
  onSelect: () => void;
}

/** Ends a sheet in which more than one press is needed. */
export function PickerActions({ label, disabled, loading, onCancel, onSelect }: Props) {
  const { t } = useTranslation();
  const isHeld = useIsHeld(loading);
  return (
    <BottomSheetActions>
      <Button variant="text" color="primary" fullWidth={false} disabled={isHeld} onPress={onCancel}>
        {t('cancel')}
      </Button>
      <Button
        color="primary"
        fullWidth={false}
        disabled={disabled}
        loading={loading}
        onPress={onSelect}
      >
        {label ?? t('select')}
      </Button>
    </BottomSheetActions>
  );
}
