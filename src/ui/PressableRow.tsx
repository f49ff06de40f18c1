import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from './theme';

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** How a row looks while it is pressed. */
export const pressedRow: ViewStyle = { backgroundColor: theme.colors.grey[200] };

/** Something as wide as its place that is pressed as a whole. */
export const PressableRow = ({ style, ...props }: Props) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && pressedRow]} />
);
