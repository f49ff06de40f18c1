import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';

interface Props {
  tintColor?: string;
  onPress?: () => void;
}

/** Leaves a modal: there, going back means closing. */
export function HeaderBackButton({ tintColor, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <IconButton
      icon="material-community/close"
      label={t('close')}
      color={tintColor}
      onPress={onPress}
    />
  );
}
