import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

export interface RefreshScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  onRefresh: () => Promise<void>;
}

/** For a screen about one thing, which can be asked for anew as lists can. */
export const RefreshScrollView = ({ onRefresh, ...scroll }: RefreshScrollViewProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    refreshControl={<PullToRefresh onRefresh={onRefresh} />}
    {...scroll}
  />
);
