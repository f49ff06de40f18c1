import { currentLanguage } from '@/http/locale';
import { useTranslation } from '@/i18n/useTranslation';
import type { SettingsTipsParams } from '@/routes/people';
import { DEFAULT_CONFIG } from '@/startup/config';
import { LoadedPage } from '@/ui/display/LoadedPage';
import { createModalNavigator } from '@/ui/header/createModalNavigator';

function TipsWebPage() {
  const { t } = useTranslation();
  return (
    <LoadedPage
      uri={`${DEFAULT_CONFIG.tipsUrl}/${currentLanguage}?mobileApp=true`}
      title={t('settings:tipsAndTricks')}
    />
  );
}

export default createModalNavigator<SettingsTipsParams, 'SettingsTipsAndTricks'>(
  'SettingsTipsAndTricks',
  TipsWebPage,
  'settings:tipsAndTricks',
);
