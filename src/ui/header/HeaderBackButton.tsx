import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
import { useCloseScreen } from '../useCloseScreen';
import { HeaderShield } from './HeaderShield';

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

function CloseButton({ tintColor, onPress }: Props) {
  const close = useCloseScreen('screen', true);
  return (
    <View>
      <HeaderBackButton tintColor={tintColor} onPress={onPress ?? close} />
      <HeaderShield />
    </View>
  );
}

/** The same as a header's `headerLeft`. Unless told otherwise it closes the screen. */
export const closeButton =
  (onPress?: () => void) =>
  ({ tintColor }: Props) => <CloseButton tintColor={tintColor} onPress={onPress} />;
