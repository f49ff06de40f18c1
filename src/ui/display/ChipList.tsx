import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chip } from './Chip';

interface Props<Item> extends Omit<ComponentProps<typeof Chip>, 'children' | 'onPress' | 'style'> {
  data: readonly Item[];
  /** How many are drawn before the rest is counted. */
  maxShown: number;
  renderContent: (item: Item) => string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The first few of a list as chips, then how many more there are. */
export function ChipList<Item>({
  data,
  maxShown,
  renderContent,
  containerStyle,
  ...chip
}: Props<Item>) {
  const more = data.length - maxShown;
  return (
    <View style={[styles.row, containerStyle]}>
      {data.slice(0, maxShown).map((item, index) => (
        <Chip key={index} {...chip}>
          {renderContent(item)}
        </Chip>
      ))}
      {more > 0 && (
        <Chip {...chip} startIcon={undefined}>
          {`+${more}`}
        </Chip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
