import { useSyncExternalStore } from 'react';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { loadedPhoneNumbers, loadPhoneNumbers, onPhoneNumbersLoaded } from './phoneNumbers';
import { createLocalization } from './createLocalization';
import { useLocalizationContext } from './LocalizationContext';

/** The first number that is shown asks for the numbering plans; it is drawn again when they are there. */
function askForPhoneNumbers(): undefined {
  loadPhoneNumbers().catch(() => undefined);
}

/** The formatters of the open company; names fall back in its languages unless others are given. */
export function useLocalization(preferredLocales?: readonly string[]) {
  const formats = useLocalizationContext();
  const group = useCurrentGroup();
  const phoneNumbers = useSyncExternalStore(onPhoneNumbersLoaded, loadedPhoneNumbers);
  return createLocalization(
    formats,
    {
      timeFormat: group?.timeFormat,
      shortDateFormat: group?.shortDateFormat,
      preferredLocales: preferredLocales ?? group?.preferredLocales ?? [],
    },
    phoneNumbers?.parsePhoneNumberFromString ?? askForPhoneNumbers,
  );
}
