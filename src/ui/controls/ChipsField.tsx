import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowArrow } from '../RowArrow';
import { Text } from '../Text';
import { theme } from '../theme';
import { Tile } from './Tile';

interface Props {
  title: string;
  /** Chips, or what to do where there are none. */
  chips: ReactNode;
  /** Opens what changes them; without it they are only shown. */
  onPress?: () => void;
  disabled?: boolean;
}

/** A tile with the chips of what is chosen. */
export const ChipsField = ({ chips, disabled = false, ...tile }: Props) => (
  <Tile {...tile} disabled={disabled} endAdornment={!!tile.onPress && !disabled && <RowArrow />}>
    <View style={styles.chips}>
      {typeof chips === 'string' ? <Text color={theme.colors.grey[700]}>{chips}</Text> : chips}
    </View>
  </Tile>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
});
