import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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
}

/** One field of a form, perhaps with an icon before it. */
export const FormRow = ({
  children,
  icon,
  iconMarginEnd = false,
  emptyIcon = false,
  marginBottom = 'default',
}: Props) => (
  <View
    style={[
      styles.row,
      { marginBottom: SPACES[marginBottom], marginLeft: emptyIcon ? ICON_SIZE + ICON_GAP : 0 },
    ]}
  >
    {renderIcon(icon, { marginEnd: iconMarginEnd ? ICON_GAP : 0 })}
    {children}
  </View>
);

const ICON_SIZE = 20;
const ICON_GAP = 10;
const SPACES: Record<Space, number> = { default: 12, half: 6, none: 0 };

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
