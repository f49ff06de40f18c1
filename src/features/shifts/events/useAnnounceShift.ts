import { AccessibilityInfo } from 'react-native';
import { queryClient } from '@/http/queryClient';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { announce } from '@/platform/announce';
import { getDisplayStatusText } from '../texts/statusTexts';
import { eventQuery } from './eventQuery';

/** Lets screen readers say how a shift stands after an action, as it will be written on it. */
export function useAnnounceShift() {
  const { t } = useTranslation();
  const { formatDuration } = useLocalization();
  /** Without an id nothing is left of the shift. */
  return async (eventId: string | undefined): Promise<void> => {
    // Browsers don't tell whether anybody listens; on phones nothing is loaded for nobody.
    if (!(await AccessibilityInfo.isScreenReaderEnabled())) return;
    const load = async () => (eventId ? queryClient.fetchQuery(eventQuery(eventId)) : undefined);
    const event = (await load().catch(() => undefined))?.events[0];
    const state = event && getDisplayStatusText(event, formatDuration);
    announce(state || t('event:text.DONE'));
  };
}
