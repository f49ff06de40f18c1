/*
 * Hands the current language and its translated format patterns to the components below the
 * provider. The provider reads them from the translation hook, and components fetch them with
 * useLocalizationContext.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { LocalizationFormats } from './createLocalization';

/**
 * These values apply where no provider stands above: reading the context still works, but the
 * language is English and the patterns are blank.
 */
export const LocalizationContext = createContext<LocalizationFormats>({
  language: 'en',
  general: { notDefined: '' },
  distanceFormats: { tokens: { km: '', m: '' } },
  durationFormats: { short: '', shortHours: '', shortMinutes: '', shortTime: '', default: '' },
  moneyFormats: { hourlyMoney: { short: '' } },
});

export const useLocalizationContext = (): LocalizationFormats => useContext(LocalizationContext);

export function AppLocalizationContextProvider({ children }: PropsWithChildren) {
  const { t, i18n } = useTranslation();
  // Built again at each render of the provider, so the patterns and the language code come from
  // the same translation state. The default duration pattern stays blank here too.
  const formats: LocalizationFormats = {
    language: i18n.language,
    general: { notDefined: t('notDefined') },
    distanceFormats: { tokens: { km: t('formats.distance.km'), m: t('formats.distance.m') } },
    durationFormats: {
      short: t('formats.duration.short'),
      shortHours: t('formats.duration.shortHours'),
      shortMinutes: t('formats.duration.shortMinutes'),
      shortTime: t('formats.duration.shortTime'),
      default: '',
    },
    moneyFormats: { hourlyMoney: { short: t('formats.hourlyMoney.short') } },
  };
  return <LocalizationContext value={formats}>{children}</LocalizationContext>;
}
