import { useEffect, useState } from 'react';

/** A phone that changes networks waits long before it gives up; the person should know earlier. */
const PATIENCE = 10_000;

/** Whether somebody has looked at a loading state for too long. The time begins anew with another `subject`. */
export function useIsLate(patience = PATIENCE, subject?: unknown): boolean {
  const [late, setLate] = useState<{ subject: unknown }>();
  useEffect(() => {
    const timer = setTimeout(() => setLate({ subject }), patience);
    return () => {
      clearTimeout(timer);
      // The same subject may come back.
      setLate(undefined);
    };
  }, [patience, subject]);
  return !!late && late.subject === subject;
}
