import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HttpError } from '@/http/HttpError';
import { reloadApp } from '@/platform/reloadApp';
import { Screen } from '../Screen';
import { theme } from '../theme';
import { useIsLate } from '../useIsLate';
import { NotLoaded } from './NotLoaded';

/** As high as the bars that a navigator draws. */
const BAR = 64;

/**
 * Stands for a screen whose code is on its way; when that takes too long, it says why. The dark bar of
 * such a screen is there from the start.
 */
export function LoadingScreen({ hasBar = false }) {
  const isLate = useIsLate();
  const { top } = useSafeAreaInsets();
  return (
    <>
      {hasBar && (
        <View style={{ height: top + BAR, backgroundColor: theme.colors.tintedGrey[700] }} />
      )}
      <Screen>
        {isLate ? (
          <NotLoaded error={new HttpError('')} refresh={async () => reloadApp()} />
        ) : (
          <NotLoaded />
        )}
      </Screen>
    </>
  );
}
