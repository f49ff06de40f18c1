import { StyleSheet, View } from 'react-native';
import { OptionList } from './OptionList';

interface Column<Option> {
  options: readonly Option[];
  label: (option: Option) => string;
  picked: Option;
  onPick: (option: Option) => void;
}

/** Lists side by side, each of which gives a part of the value. */
export const PickerColumns = <Option,>({ columns }: { columns: readonly Column<Option>[] }) => (
  <View style={styles.columns}>
    {columns.map(({ options, label, picked, onPick }, place) => (
      <View key={place} style={styles.column}>
        <OptionList
          kind="radio"
          options={options}
          label={label}
          isMarked={(option) => option === picked}
          onPress={onPick}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
});
