import type { Query } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { refreshQueries } from '@/http/refreshQueries';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { onReachabilityChange } from '@/platform/reachability';
import { useAppState } from '@/ui/useAppState';

const hasFailed = ({ state }: Query) => state.fetchFailureCount > 0;

/** A phone that wakes up may need some seconds to find its network. */
const PATIENCE = 5000;

/** Says when the network goes, until it is back, and asks at once for what could not be had meanwhile. */
export function useReachabilityAlert(): void {
  const { alert } = useDialogsContext();
  const { t } = useTranslation();
  const isActive = useAppState() === 'active';
  const [isGone, setIsGone] = useState(false);
  // The first event only tells how things stand, and the return of the network brings one that says
  // once more that it is gone.
  const wasLost = useRef(true);

  const onChange = useEffectEvent((isConnected: boolean | null) => {
    const isLost = isConnected === false;
    if (isLost === wasLost.current) return;
    wasLost.current = isLost;
    setIsGone(isLost);
    if (!isLost) void refreshQueries({ predicate: hasFailed });
  });
  useEffect(() => onReachabilityChange((isConnected) => onChange(isConnected)), []);

  const closeAlert = useRef<() => void>(undefined);
  const showAlert = useEffectEvent(() => {
    closeAlert.current = alert(undefined, {
      title: t('reachability.title'),
      message: t('reachability.text'),
      variant: 'info',
      iconName: 'material-community/wifi-alert',
    });
  });
  useEffect(() => {
    if (!isGone) {
      closeAlert.current?.();
      closeAlert.current = undefined;
    } else if (isActive && !closeAlert.current) {
      const timer = setTimeout(() => showAlert(), PATIENCE);
      return () => clearTimeout(timer);
    }
  }, [isGone, isActive]);
}
