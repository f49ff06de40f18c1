/*
 * Draws a lone icon in a pressable area of at least 44 by 44, whatever the icon's size. The label
 * is its only name for screen readers, as no text is shown.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Icon } from './Icon';
import { theme } from './theme';

interface Props extends Pick<PressableProps, 'onLongPress' | 'onPressOut'> {
  icon: string;
  /** What a press does, for screen readers. */
  label: string;
  onPress?: () => void;
  color?: string;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function IconButton({
  icon,
  label,
  onPress,
  color = theme.colors.grey[700],
  size = 24,
  disabled,
  style,
  testID,
  ...holding
}: Props) {
  // The remaining props, onLongPress and onPressOut, are spread first, so the ones set here win.
  // The caller's style comes last and can override even the pressed and disabled opacity. The
  // ripple's radius of 22 is half of the 44.
  return (
    <Pressable
      {...holding}
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      android_ripple={{ borderless: true, radius: 22 }}
      style={({ pressed }) => [
        styles.button,
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      <Icon name={icon} color={color} size={size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    minHeight: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
});
