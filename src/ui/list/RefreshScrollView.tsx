import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollViewProvider } from '../form/KeyboardAwareScrollViewProvider';
import { PullToRefresh } from './PullToRefresh';

export interface RefreshScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Something is typed in it, which the keyboard must not cover. */
  hasFields?: boolean;
  onRefresh: () => Promise<void>;
}

/** For a screen about one thing, which can be asked for anew as lists can. */
export function RefreshScrollView({
  onRefresh,
  hasFields = false,
  ref,
  ...scroll
}: RefreshScrollViewProps) {
  const refreshControl = <PullToRefresh onRefresh={onRefresh} />;
  return hasFields ? (
    <KeyboardAwareScrollViewProvider refreshControl={refreshControl} {...scroll} />
  ) : (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      refreshControl={refreshControl}
      {...scroll}
    />
  );
}
