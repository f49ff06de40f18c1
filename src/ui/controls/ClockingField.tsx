import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '../theme';
import { useLargeText } from '../useLargeText';
import { ValueTile, type ValueTileProps } from './ValueTile';

interface Props extends ValueTileProps {
  /** With false, 30 % of its row. */
  fullWidth?: boolean;
  endAdornment?: ReactNode;
}

export function ClockingField({ fullWidth = true, containerStyle, ...rest }: Props) {
  const narrow = useLargeText() ? styles.asNeeded : styles.narrow;
  return (
    <ValueTile
      {...rest}
      veil={`${theme.colors.grey[300]}66`}
      containerStyle={[fullWidth ? styles.full : narrow, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  full: { flexGrow: 1, flexShrink: 1 },
  narrow: { width: '30%' },
  asNeeded: { minWidth: '30%' },
});
