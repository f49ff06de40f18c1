import { useEffect, useEffectEvent, useRef } from 'react';
import { useDialogsContext } from '@/session/DialogsContext';
import { iOSPlatform } from '@/startup/platform';
import { useTranslation } from '@/i18n/useTranslation';
import { onReachabilityChange, type Reachability } from '@/platform/reachability';

function isLost({ isConnected, isInternetReachable }: Reachability): boolean {
  return isConnected === false && (iOSPlatform || !isInternetReachable);
}

/** Says when the network goes. */
export function useReachabilityAlert(): void {
  const { alert } = useDialogsContext();
  const { t } = useTranslation();
  // The first event only tells how things stand, and the return of the network brings one that says
  // once more that it is gone.
  const wasLost = useRef(true);

  const onChange = useEffectEvent((state: Reachability) => {
    const lost = isLost(state);
    if (lost && !wasLost.current)
      alert(undefined, {
        title: t('reachability.title'),
        message: t('reachability.text'),
        variant: 'info',
        iconName: 'material-community/wifi-alert',
      });
    wasLost.current = lost;
  });
  useEffect(() => onReachabilityChange((state) => onChange(state)), []);
}
