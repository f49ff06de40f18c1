import { useEffect, useEffectEvent } from 'react';
import type { Read } from './useRead';

/** Runs each time that a read gives up: what is tried again by itself alerts nobody. */
export function useFailure(
  { failure }: Pick<Read<unknown>, 'failure'>,
  onFailure: (failure: Error) => void,
): void {
  const tell = useEffectEvent(onFailure);
  useEffect(() => {
    if (failure) tell(failure);
  }, [failure]);
}
