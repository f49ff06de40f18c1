import { currentLanguage } from '@/http/locale';
import { useTranslation } from '@/i18n/useTranslation';
import type { SettingsSupportParams } from '@/routes/people';
import { DEFAULT_CONFIG } from '@/startup/config';
import { LoadedPage } from '@/ui/display/LoadedPage';
import { createModalNavigator } from '@/ui/header/createModalNavigator';
import { Screen } from '@/ui/Screen';

/** The help centre. */
function SupportWebPage() {
  const { t } = useTranslation();
  return (
    <Screen>
      <LoadedPage
        uri={`${DEFAULT_CONFIG.helpUrl}/hc/${currentLanguage}-ca/`}
        title={t('settings:contactSupport')}
      />
    </Screen>
  );
}

export default createModalNavigator<SettingsSupportParams, 'SettingsSupport'>(
  'SettingsSupport',
  SupportWebPage,
  'settings:contactSupport',
);
