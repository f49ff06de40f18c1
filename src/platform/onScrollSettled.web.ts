import type { ScrollViewProps } from 'react-native';

/** At a rate of 0 the browser's scroll view speaks as it sets off and once it has stood still. */
export const onScrollSettled = (
  onSettled: NonNullable<ScrollViewProps['onScroll']>,
): ScrollViewProps => ({ onScroll: onSettled, scrollEventThrottle: 0 });
