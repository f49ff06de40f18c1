import { useSyncExternalStore } from 'react';

const preference = matchMedia('(prefers-reduced-motion: reduce)');

function subscribe(onChange: () => void) {
  preference.addEventListener('change', onChange);
  return () => preference.removeEventListener('change', onChange);
}

export const useReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => preference.matches);
