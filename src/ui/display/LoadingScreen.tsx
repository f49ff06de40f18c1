import { HttpError } from '@/http/HttpError';
import { reloadApp } from '@/platform/reloadApp';
import { Screen } from '../Screen';
import { useIsLate } from '../useIsLate';
import { NotLoaded } from './NotLoaded';

/** Stands for a screen whose code is on its way; when that takes too long, it says why. */
export function LoadingScreen() {
  const isLate = useIsLate();
  return (
    <Screen>
      {isLate ? (
        <NotLoaded error={new HttpError('')} refresh={async () => reloadApp()} />
      ) : (
        <NotLoaded />
      )}
    </Screen>
  );
}
