import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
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

/** The same as a header's `headerLeft`. */
export const closeWith =
  (onPress: () => void) =>
  ({ tintColor }: Props) => (
    <View>
      <HeaderBackButton tintColor={tintColor} onPress={onPress} />
      <HeaderShield />
    </View>
  );
