import { useEffect, useState } from 'react';

/** One slow answer does not hold up the others for longer, in milliseconds. */
const PATIENCE = 4000;

/**
 * Whether everything has its place: from then on nothing is pushed away from under a thumb. `isKnown`
 * says whether the main thing has come, `isLoading` whether something else is still on its way.
 */
export function useSettled(isKnown: boolean, isLoading: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);
  if (isKnown && !isLoading && !isSettled) setIsSettled(true);
  useEffect(() => {
    if (!isKnown) return undefined;
    const timer = setTimeout(() => setIsSettled(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isKnown]);
  return isSettled;
}
