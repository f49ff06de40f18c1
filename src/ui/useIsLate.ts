import { useEffect, useState } from 'react';

/** A phone that changes networks waits long before it gives up; the person should know earlier. */
const PATIENCE = 10_000;

/** Whether somebody has looked at a loading state for too long. */
export function useIsLate(patience = PATIENCE): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  return isLate;
}
