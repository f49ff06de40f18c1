import { useTranslation } from '@/i18n/useTranslation';
import { type ActionSheetOption, useActionSheet } from '../overlay/useActionSheet';
import { theme } from '../theme';
import { LoadingIconButton } from './LoadingIconButton';
import { NavigationOptions } from './NavigationOptions';

interface Props {
  options: ActionSheetOption[];
  /** What was chosen is under way. */
  loading?: boolean;
}

/** What can be done with all that a screen shows, behind a button in its header. */
export function HeaderMenu({ options, loading }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const cancel = { text: t('actionsheet.cancel'), cancelOption: true };
  return (
    <NavigationOptions
      navigationOptions={{
        headerRight: () =>
          options.length > 0 && (
            <LoadingIconButton
              icon="material-community/dots-vertical"
              label={t('shared:actions.actions')}
              color={theme.colors.white}
              loading={loading}
              onPress={() => showActionSheet({ options: [...options, cancel] })}
            />
          ),
      }}
    />
  );
}
