import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '../theme';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props extends ValueTileProps {
  /** With false, 30 % of its row. */
  fullWidth?: boolean;
  endAdornment?: ReactNode;
}

export const ClockingField = ({ fullWidth = true, containerStyle, ...rest }: Props) => (
  <ValueTile
    {...rest}
    veil={`${theme.colors.grey[300]}66`}
    containerStyle={[fullWidth ? styles.full : styles.narrow, containerStyle]}
  />
);

const styles = StyleSheet.create({
  full: { flexGrow: 1, flexShrink: 1 },
  narrow: { width: '30%' },
});
