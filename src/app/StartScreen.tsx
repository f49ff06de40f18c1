import { useEffect, useState } from 'react';
import { HttpError } from '@/http/HttpError';
import type { Read } from '@/http/useRead';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Screen } from '@/ui/Screen';

/** A phone that changes networks waits long before it gives up; the person should know earlier. */
const PATIENCE = 10_000;

/** Stands in place of the app until the service has said who is signed in. */
export function StartScreen({ error, refresh }: Pick<Read<unknown>, 'error' | 'refresh'>) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Screen>
      <NotLoaded error={error ?? (isLate ? new HttpError('') : null)} refresh={refresh} />
    </Screen>
  );
}
