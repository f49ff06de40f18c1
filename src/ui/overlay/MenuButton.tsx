import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadingIconButton } from '../header/LoadingIconButton';
import { type ActionSheetOption, useActionSheet } from './useActionSheet';

interface Props {
  /** The way back comes by itself. */
  options: readonly ActionSheetOption[];
  /** What it is about, where there are several such buttons. */
  subject?: string;
  color?: string;
  /** One of the options is being carried out. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Three dots that offer what can be done with the thing beside them, if anything. */
export function MenuButton({ options, subject, ...button }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const label = t('shared:actions.actions');
  if (!options.length) return null;
  return (
    <LoadingIconButton
      {...button}
      icon="material-community/dots-vertical"
      label={subject ? `${label}: ${subject}` : label}
      onPress={() =>
        showActionSheet({
          title: subject,
          options: [...options, { text: t('actionsheet.cancel'), cancelOption: true }],
        })
      }
    />
  );
}
