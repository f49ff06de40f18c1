import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useTranslation } from '@/i18n/useTranslation';
import type { LocalizedEntity } from './LocalizedEntity';

/** What the person calls a team, a position and the like. The function stays the same between renders. */
export function useNameOf(): (record: LocalizedEntity) => string {
  const { language } = useTranslation().i18n;
  const preferredLocales = usePreferredLocales();
  return (record) => record.getLocalizedName(language, preferredLocales);
}
