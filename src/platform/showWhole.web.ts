import type { View } from 'react-native';

/** As a `ref`: what somebody has asked for scrolls into view as a whole. Browsers only show where one types. */
export function showWhole(part: View | null): void {
  (part as unknown as HTMLElement | null)?.scrollIntoView({ block: 'nearest' });
}
