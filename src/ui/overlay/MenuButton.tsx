import { useTranslation } from '@/i18n/useTranslation';
import { LoadingIconButton } from '../header/LoadingIconButton';
import { type ActionSheetOption, useActionSheet } from './useActionSheet';

interface Props {
  /** The way back comes by itself. */
  options: readonly ActionSheetOption[];
  color?: string;
  /** One of the options is being carried out. */
  loading?: boolean;
}

/** Three dots that offer what can be done with the thing beside them. */
export function MenuButton({ options, ...button }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  return (
    <LoadingIconButton
      {...button}
      icon="material-community/dots-vertical"
      label={t('shared:actions.actions')}
      onPress={() =>
        showActionSheet({
          options: [...options, { text: t('actionsheet.cancel'), cancelOption: true }],
        })
      }
    />
  );
}
