import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { SettingsDeactivationRoute, type SettingsDeactivationParams } from '@/routes/people';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

type Props = ScreenProps<SettingsDeactivationParams, SettingsDeactivationRoute.Confirmation>;

export function DeactivationConfirmationScreen({ route: { params }, navigation }: Props) {
  const { t } = useTranslation();
  return (
    <Screen scroll style={styles.page}>
      <Text weight="bold" size={18} style={styles.text}>
        {t('settings:questionDeactivationConfirmation')}
      </Text>
      <Text style={styles.text}>{t('settings:descriptionDeactivationConfirmation')}</Text>
      <ButtonRow>
        <Button variant="outlined" onPress={navigation.goBack}>
          {t('common:no')}
        </Button>
        <Button
          color="primary"
          onPress={() => navigation.navigate(SettingsDeactivationRoute.Reason, params)}
        >
          {t('common:yes')}
        </Button>
      </ButtonRow>
      <Text color={theme.colors.grey[700]} style={styles.text}>
        {t('settings:nbDeactivationConfirmation')}
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: 24, padding: 24 },
  text: { textAlign: 'center' },
});
