import { useTranslation } from '@/i18n/useTranslation';
import { Screen } from '../Screen';
import { Text } from '../Text';

/** Stands where a screen is still to be built. */
export function NotBuiltYet() {
  const { t } = useTranslation();
  return (
    <Screen>
      <Text>{t('availability:comingSoon')}</Text>
    </Screen>
  );
}
