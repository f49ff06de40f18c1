/*
 * Draws a pressable label with an optional icon, which gives way to a spinner while loading.
 * Variant, colour and the disabled state choose one label colour, and text, icon, spinner and
 * ripple share it. The fill is looked up separately and only for contained buttons. Loading blocks
 * presses just as disabled does, but leaves the colours as they are.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from './Icon';
import { Text } from './Text';
import { theme } from './theme';

type ButtonColor = 'primary' | 'neutral' | 'success' | 'danger' | 'tonal';
type ButtonVariant = 'contained' | 'outlined' | 'text';

interface Props {
  children: ReactNode;
  /** What screen readers call it where others read the same: its text, and of what. */
  label?: string;
  /**
   * Has no effect on an outlined button, whose border and label are grey whatever is passed.
   */
  color?: ButtonColor;
  variant?: ButtonVariant;
  size?: 'small' | 'medium';
  fullWidth?: boolean;
  disabled?: boolean;
  /** Shows the busy indicator; presses do nothing meanwhile. */
  loading?: boolean;
  icon?: string;
  /**
   * Comes after the size style and wins over the label colour too, as Icon prefers what its style
   * sets. The spinner does not get it.
   */
  iconStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID?: string;
}

const { colors } = theme;

// White on lighter shades could hardly be read.
const fills: Record<ButtonColor, string> = {
  primary: colors.primary[500],
  neutral: colors.grey[600],
  success: colors.success[700],
  danger: colors.highlight.high,
  tonal: colors.grey[200],
};

/**
 * What has no entry falls back to grey[800] in Button: a contained tonal button, for example, and
 * each outlined one.
 */
const labelColors: Record<ButtonVariant, Partial<Record<ButtonColor, string>>> = {
  contained: {
    primary: colors.white,
    success: colors.white,
    danger: colors.white,
    // Any grey could hardly be read on the one that it fills.
    neutral: colors.black,
  },
  outlined: {},
  text: {
    primary: colors.primary[500],
    success: colors.success[700],
    danger: colors.highlight.high,
  },
};

export function Button({
  children,
  label,
  color = 'neutral',
  variant = 'contained',
  size = 'small',
  fullWidth = true,
  disabled = false,
  loading = false,
  icon,
  iconStyle,
  style,
  onPress,
  testID,
}: Props) {
  const contained = variant === 'contained';
  // Disabled contained buttons share one grey label. The other variants keep their colour and fade
  // to 0.7 instead. The ripple appends 1F as alpha, so each colour chosen here must be a six-digit
  // hex string.
  const labelColor =
    contained && disabled ? colors.grey[600] : (labelColors[variant][color] ?? colors.grey[800]);
  const small = size === 'small';
  // The order of the styles matters: the caller's style beats variant and width, but the pressed
  // and faded opacities come later and beat the caller's.
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      testID={testID}
      android_ripple={{ color: `${labelColor}1F` }}
      style={({ pressed }) => [
        styles.container,
        contained && {
          backgroundColor: disabled && color !== 'tonal' ? DISABLED_FILL : fills[color],
        },
        variant === 'outlined' && styles.outlined,
        fullWidth ? styles.fullWidth : styles.contentWidth,
        style,
        pressed && styles.pressed,
        disabled && !contained && styles.faded,
      ]}
    >
      <View style={[styles.content, { paddingVertical: small ? 2 : 4 }]}>
        {loading ? (
          <ActivityIndicator
            size={small ? 18 : 20}
            color={labelColor}
            style={icon ? styles.icon : styles.busy}
          />
        ) : (
          icon && (
            <View style={styles.icon}>
              <Icon
                name={icon}
                color={labelColor}
                style={[small ? styles.smallIcon : styles.mediumIcon, iconStyle]}
              />
            </View>
          )
        )}
        <Text
          weight="bold"
          size={small ? 14 : 16}
          color={labelColor}
          // A large text needs the room that nobody sees here.
          style={[
            styles.label,
            !icon && (loading ? styles.busyLabel : fullWidth && styles.centredLabel),
          ]}
        >
          {children}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * May stand below Button because it is read only when a button renders, after the module has
 * loaded. A disabled tonal button keeps its own fill instead.
 */
const DISABLED_FILL = 'rgba(0, 0, 0, 0.12)';

/**
 * The margins of busy and label belong together. At content width without an icon, a label has 16
 * + 16 = 32 around it; when busy, the spinner takes 3 + 20 + 3 and the label 0 + 6, again 32.
 * Change one and the button jumps when loading starts.
 */
const styles = StyleSheet.create({
  container: {
    minWidth: 64,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 6,
    borderWidth: 1,
    borderColor: 'transparent',
    overflow: 'hidden',
  },
  outlined: { borderColor: colors.grey[300] },
  fullWidth: { width: '100%', flexShrink: 1 },
  contentWidth: { width: 'auto', maxWidth: '100%', flexGrow: 0, flexBasis: 'auto' },
  pressed: { opacity: 0.8 },
  faded: { opacity: 0.7 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { marginLeft: 12, marginRight: -4 },
  smallIcon: { marginRight: -4, fontSize: 18 },
  mediumIcon: { marginRight: -8, fontSize: 20 },
  // Within the label's own margins: a busy button is as wide as before.
  busy: { width: 20, marginHorizontal: 3 },
  label: {
    minWidth: 0,
    flexShrink: 1,
    marginVertical: 9,
    marginHorizontal: 16,
    textAlign: 'center',
  },
  centredLabel: { marginHorizontal: 6 },
  busyLabel: { marginLeft: 0, marginRight: 6 },
});
