import type { View } from 'react-native';

/** On phones the page around a field keeps it above the keyboard. */
export const showWhole = (_part: View | null): void => undefined;
