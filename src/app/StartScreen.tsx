import { HttpError } from '@/http/HttpError';
import type { Read } from '@/http/useRead';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Screen } from '@/ui/Screen';
import { useIsLate } from '@/ui/useIsLate';

/** Stands in place of the app until the service has said who is signed in. */
export function StartScreen({ error, refresh }: Pick<Read<unknown>, 'error' | 'refresh'>) {
  const isLate = useIsLate();
  return (
    <Screen>
      <NotLoaded error={error ?? (isLate ? new HttpError('') : null)} refresh={refresh} />
    </Screen>
  );
}
