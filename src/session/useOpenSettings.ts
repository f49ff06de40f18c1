import { useTranslation } from '@/i18n/useTranslation';
import { openAppSettings } from '@/platform/appSettings';
import { useDialogsContext } from '@/http/DialogsContext';

/** Opens what the phone lets people settle about this app, or says that it cannot. */
export function useOpenSettings(): () => void {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const fail = () =>
    alert(undefined, { message: t('locservice.unable_open_settings'), variant: 'error' });
  return () => {
    if (openAppSettings) openAppSettings().catch(fail);
    else fail();
  };
}
