import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;

function subscribe(onChange: () => void) {
  const change = (next: boolean) => {
    isReduced = next;
    onChange();
  };
  void AccessibilityInfo.isReduceMotionEnabled().then(change);
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', change);
  return () => subscription.remove();
}

/** Whether the person wants nothing to move by itself: what draws the eye without end then stands still. */
export const useReducedMotion = (): boolean => useSyncExternalStore(subscribe, () => isReduced);
