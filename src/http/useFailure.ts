import { useEffect, useEffectEvent } from 'react';

/** Runs once for each failure of a read. */
export function useFailure(error: Error | null, onFailure: (error: Error) => void): void {
  const tell = useEffectEvent(onFailure);
  useEffect(() => {
    if (error) tell(error);
  }, [error]);
}
