import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { addBackLayer } from '@/platform/backButton';
import { countBackSteps } from './countBackSteps';

/** Lets the browser's Back button go back from the open screens. */
export function useBackButton(navigation: NavigationContainerRefWithCurrent<ParamListBase>): void {
  useEffect(
    () =>
      addBackLayer({
        countSteps: () => (navigation.isReady() ? countBackSteps(navigation.getRootState()) : 0),
        goBack: navigation.goBack,
      }),
    [navigation],
  );
}
