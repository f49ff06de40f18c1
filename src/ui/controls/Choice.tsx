import type { ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pressByKey } from '@/platform/pressByKey';
import { Icon } from '../Icon';
import { pressedRow } from '../PressableRow';
import { theme } from '../theme';

export type CheckboxStatus = 'checked' | 'unchecked' | 'indeterminate';

/** An icon alone tells screen readers nothing; in a row that is pressed as a whole it only shows. */
export type IconPress =
  { onPress: () => void; label: string } | { onPress?: undefined; label?: undefined };

interface Props {
  kind: 'checkbox' | 'radio';
  status: CheckboxStatus;
  color?: string;
  iconSize?: number;
  /** The square that holds the icon. */
  boxSize?: number;
  /** Without one only the look remains, for a row that is pressed as a whole. */
  onPress?: () => void;
  disabled?: boolean;
  /** The name for screen readers where no content tells it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** What stands beside the icon and is pressed with it. */
  children?: ReactNode;
  testID?: string;
  /** What is pressed. */
  ref?: Ref<View>;
}

const icons: Record<Props['kind'], Partial<Record<string, string>>> = {
  checkbox: {
    checked: 'material-community/checkbox-marked',
    unchecked: 'material-community/checkbox-blank-outline',
    indeterminate: 'material-community/minus-box',
  },
  radio: {
    checked: 'material-community/radiobox-marked',
    unchecked: 'material-community/radiobox-blank',
  },
};

// An empty box has only its outline, which has to be seen in poor light.
const UNCHECKED = theme.colors.grey[600];

/** The one check box and radio of the app: its icon, and what is pressed together with it. */
export function Choice({
  kind,
  status,
  color = theme.colors.primary[400],
  iconSize = 24,
  boxSize = 44,
  onPress,
  disabled,
  label,
  style,
  children,
  testID,
  ref,
}: Props) {
  const icon = icons[kind][status];
  if (!icon) return null;
  const box = (pressed: boolean) => (
    <View
      style={[
        styles.box,
        { width: boxSize, height: boxSize, borderRadius: boxSize > iconSize ? boxSize / 2 : 2 },
        pressed && styles.pressed,
      ]}
    >
      <Icon name={icon} size={iconSize} color={status === 'checked' ? color : UNCHECKED} />
    </View>
  );
  if (!onPress)
    return (
      <View style={[styles.row, style]}>
        {box(false)}
        {children}
      </View>
    );
  return (
    <Pressable
      ref={ref}
      role={kind}
      aria-checked={status === 'indeterminate' ? 'mixed' : status === 'checked'}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        styles.touchable,
        !!children && styles.labelled,
        disabled && styles.disabled,
        style,
        !!children && pressed && pressedRow,
      ]}
      {...pressByKey(' ', disabled ? undefined : onPress)}
    >
      {({ pressed }) => (
        <>
          {box(pressed)}
          {children}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  touchable: { minWidth: 44, minHeight: 44 },
  labelled: { paddingVertical: 4 },
  disabled: { opacity: 0.4 },
  box: { alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: theme.colors.primary[50] },
});
