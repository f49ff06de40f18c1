import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconSource, renderIcon } from '../Icon';

type Space = 'default' | 'half' | 'none';

interface Props {
  children: ReactNode;
  icon?: IconSource;
  /** Leaves a gap between the icon and the field. */
  iconMarginEnd?: boolean;
  /** Lines the field up with those of rows that have an icon. */
  emptyIcon?: boolean;
  marginBottom?: Space;
  rowStyle?: StyleProp<ViewStyle>;
}

/** One field of a form, perhaps with an icon before it. */
export const FormRow = ({
  children,
  icon,
  iconMarginEnd = false,
  emptyIcon = false,
  marginBottom,
  rowStyle,
}: Props) => (
  <FormRowWrapper marginBottom={marginBottom} marginLeft={emptyIcon} style={rowStyle}>
    {renderIcon(icon, { marginEnd: iconMarginEnd ? ICON_GAP : 0 })}
    {children}
  </FormRowWrapper>
);

interface WrapperProps {
  children: ReactNode;
  marginBottom?: Space;
  marginLeft?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const FormRowWrapper = ({
  children,
  marginBottom = 'default',
  marginLeft = false,
  style,
}: WrapperProps) => (
  <View
    style={[
      styles.row,
      { marginBottom: SPACES[marginBottom], marginLeft: marginLeft ? ICON_SIZE + ICON_GAP : 0 },
      style,
    ]}
  >
    {children}
  </View>
);

const ICON_SIZE = 20;
const ICON_GAP = 10;
const SPACES: Record<Space, number> = { default: 12, half: 6, none: 0 };

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
