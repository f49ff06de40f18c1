import type { ViewStyle } from 'react-native';
import { theme } from './theme';

/** How a row looks while it is pressed. */
export const pressedRow: ViewStyle = { backgroundColor: theme.colors.grey[200] };
