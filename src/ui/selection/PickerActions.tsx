import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';
import { BottomSheetActions } from '../overlay/BottomSheetActions';

interface Props {
  onCancel: () => void;
  onSelect: () => void;
}

/** Ends a sheet in which several things were ticked. */
export function PickerActions({ onCancel, onSelect }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetActions>
      <Button variant="text" color="primary" fullWidth={false} onPress={onCancel}>
        {t('cancel')}
      </Button>
      <Button color="primary" fullWidth={false} onPress={onSelect}>
        {t('select')}
      </Button>
    </BottomSheetActions>
  );
}
