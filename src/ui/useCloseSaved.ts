import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import { useCloseScreen } from './useCloseScreen';

/** Closes a form that is saved, and says so. */
export function useCloseSaved(): () => void {
  const { t } = useTranslation();
  const close = useCloseScreen();
  return () => {
    announce(t('availability:manage.updated.title'));
    close();
  };
}
