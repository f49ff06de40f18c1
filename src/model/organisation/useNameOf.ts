import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedName, type LocalizedNames } from './getLocalizedName';

type Named = { names?: LocalizedNames | null };

/** What the person calls a team, a position and the like. The function stays the same between renders. */
export function useNameOf(): (record: Named | undefined) => string {
  const { language } = useTranslation().i18n;
  const preferredLocales = usePreferredLocales();
  return (record) => getLocalizedName(record?.names, language, preferredLocales);
}
