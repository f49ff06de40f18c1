import type { Query } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { refreshQueries } from '@/http/refreshQueries';
import { useDialogsContext } from '@/http/DialogsContext';
import { iOSPlatform } from '@/startup/platform';
import { useTranslation } from '@/i18n/useTranslation';
import { onReachabilityChange, type Reachability } from '@/platform/reachability';

function isLost({ isConnected, isInternetReachable }: Reachability): boolean {
  return isConnected === false && (iOSPlatform || !isInternetReachable);
}

const hasFailed = ({ state }: Query) => state.fetchFailureCount > 0;

/** Says when the network goes, until it is back, and asks at once for what could not be had meanwhile. */
export function useReachabilityAlert(): void {
  const { alert } = useDialogsContext();
  const { t } = useTranslation();
  // The first event only tells how things stand, and the return of the network brings one that says
  // once more that it is gone.
  const wasLost = useRef(true);

  const closeAlert = useRef<() => void>(undefined);

  const onChange = useEffectEvent((state: Reachability) => {
    const lost = isLost(state);
    if (lost && !wasLost.current)
      closeAlert.current = alert(undefined, {
        title: t('reachability.title'),
        message: t('reachability.text'),
        variant: 'info',
        iconName: 'material-community/wifi-alert',
      });
    if (!lost && wasLost.current) {
      closeAlert.current?.();
      void refreshQueries({ predicate: hasFailed });
    }
    wasLost.current = lost;
  });
  useEffect(() => onReachabilityChange((state) => onChange(state)), []);
}
