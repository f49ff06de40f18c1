import type { ScrollViewProps } from 'react-native';

/** For a scroll view: says where it came to rest. */
export const onScrollSettled = (
  onSettled: NonNullable<ScrollViewProps['onMomentumScrollEnd']>,
): ScrollViewProps => ({ onMomentumScrollEnd: onSettled });
