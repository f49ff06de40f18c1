import type { pressByKey as Phone } from './pressByKey';

export const pressByKey: typeof Phone = (key, press) => ({
  tabIndex: press ? 0 : -1,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== key) return;
    event.preventDefault();
    press?.();
  },
});
