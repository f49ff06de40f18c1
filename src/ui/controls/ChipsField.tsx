import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RowArrow } from '../RowArrow';
import { Text } from '../Text';
import { Tile } from './Tile';

interface Props {
  title: string;
  /** Chips, or a text where there are none. */
  chips: ReactNode;
  /** Opens what changes them; without it they are only shown. */
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A tile with the chips of what is chosen. */
export const ChipsField = ({ chips, disabled = false, containerStyle, ...tile }: Props) => (
  <Tile
    {...tile}
    disabled={disabled}
    endAdornment={!!tile.onPress && !disabled && <RowArrow />}
    containerStyle={[styles.tile, containerStyle]}
  >
    <View style={styles.chips}>
      {typeof chips === 'string' ? <Text weight="bold">{chips}</Text> : chips}
    </View>
  </Tile>
);

const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexShrink: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 2 },
});
