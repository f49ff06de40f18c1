import { RefreshControl, type RefreshControlProps } from 'react-native';
import { theme } from '../theme';
import { useBusy } from '../useBusy';

const { primary } = theme.colors;

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  onRefresh: () => Promise<void>;
};

/** For a list's or a scroll view's `refreshControl`, which hands over props of its own. */
export function PullToRefresh({ onRefresh, ...control }: Props) {
  const [isRefreshing, refresh] = useBusy(onRefresh);
  return (
    <RefreshControl
      {...control}
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[primary[400]]}
      tintColor={primary[400]}
    />
  );
}
