import { useEffect, useEffectEvent, useState } from 'react';
import { queryClient } from '@/http/queryClient';
import type { Read } from '@/http/useRead';
import { useReturn } from '@/http/useReturn';
import { eventsToClockKey } from '../useEventsToClock';

const lastAnswer = () => queryClient.getQueryState(eventsToClockKey)?.dataUpdatedAt ?? 0;

/**
 * Whether the shifts to clock have been answered since the person came, or since `outdate` was called. Until
 * then a punch would be for the state of yesterday, or of another phone.
 */
export function useIsCurrent({
  answeredAt,
  refresh,
}: Pick<Read<unknown>, 'answeredAt' | 'refresh'>): [isCurrent: boolean, outdate: () => void] {
  const [outdated, setOutdated] = useState(lastAnswer);
  const outdate = () => setOutdated(lastAnswer);

  const askAnew = useEffectEvent(() => void refresh());
  useEffect(() => askAnew(), []);
  useReturn(() => {
    outdate();
    void refresh();
  });
  return [answeredAt !== outdated, outdate];
}
