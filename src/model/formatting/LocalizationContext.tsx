/*
 * Hands the units and patterns for distances, durations and hourly money to components through a
 * React context. The provider takes them from the translation catalogue; a component outside it
 * gets the default, English with empty texts.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { i18n } from '@/i18n/i18n';
import type { LocalizationFormats } from './createLocalization';

export const LocalizationContext = createContext<LocalizationFormats>({
  language: 'en',
  general: { notDefined: '' },
  distanceFormats: { tokens: { km: '', m: '' } },
  durationFormats: { short: '', shortHours: '', shortMinutes: '', shortTime: '', default: '' },
  moneyFormats: { hourlyMoney: { short: '' } },
});

export const useLocalizationContext = (): LocalizationFormats => useContext(LocalizationContext);

const { t } = i18n;

/** The patterns of the catalogue, once its texts are loaded. */
export const readLocalizationFormats = (): LocalizationFormats => ({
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
});

export function AppLocalizationContextProvider({ children }: PropsWithChildren) {
  // Reading during the render, not when the module loads, gives the catalogue time to load.
  // Nothing here listens for a change of language, so new texts reach the consumers only when this
  // component renders again.
  const formats = readLocalizationFormats();
  return <LocalizationContext value={formats}>{children}</LocalizationContext>;
}
