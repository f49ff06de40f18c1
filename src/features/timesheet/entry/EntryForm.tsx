import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FormFields } from '@/ui/form/FormFields';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';

interface Props {
  children: ReactNode;
  onSubmit: () => void;
  isSaving: boolean;
}

/** A form about hours, saved from the bar above it. */
export function EntryForm({ children, onSubmit, isSaving }: Props) {
  const { t } = useTranslation();
  return (
    <Screen scroll style={styles.page}>
      <NavigationOptions
        navigationOptions={{
          headerRight: () => (
            <LoadingIconButton
              icon="material-community/check"
              label={t('save')}
              color={theme.colors.white}
              loading={isSaving}
              onPress={onSubmit}
            />
          ),
        }}
      />
      <FormFields onSubmit={onSubmit}>{children}</FormFields>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
