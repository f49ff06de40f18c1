import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { makeSearchable } from '@/model/organisation/makeSearchable';
import { Choice } from '../controls/Choice';
import { BottomSheetFlatList } from '../overlay/BottomSheetFlatList';
import { SearchBar } from '../SearchBar';
import { Text } from '../Text';
import { theme } from '../theme';
import { useSearched } from '../useSearched';

export interface OptionListProps<Option> {
  options: readonly Option[];
  /** An option without one is not shown. */
  label: (option: Option) => string;
  /** A second line, for what the search need not find. */
  note?: (option: Option) => string | undefined;
  isMarked?: (option: Option) => boolean;
  isDisabled?: (option: Option) => boolean;
  /** Offers to search the labels. */
  searchable?: boolean;
}

interface Props<Option> extends OptionListProps<Option> {
  kind: 'checkbox' | 'radio';
  onPress: (option: Option) => void;
}

/** What a sheet lets people choose from. */
export function OptionList<Option>({
  kind,
  options,
  label,
  note,
  isMarked,
  isDisabled,
  searchable = false,
  onPress,
}: Props<Option>) {
  const [search, setSearch] = useState('');
  const searched = useSearched(search);
  const found = options.filter((option) => {
    const text = label(option);
    return text && makeSearchable(text).includes(searched);
  });

  const renderItem = ({ item }: { item: Option }) => {
    const disabled = isDisabled?.(item);
    const secondLine = note?.(item);
    return (
      <Choice
        kind={kind}
        status={isMarked?.(item) ? 'checked' : 'unchecked'}
        uncheckedColor={theme.colors.grey[300]}
        disabled={disabled}
        onPress={() => onPress(item)}
      >
        <Text
          size={16}
          color={disabled ? theme.colors.grey[500] : theme.colors.black}
          style={styles.label}
        >
          {secondLine ? `${label(item)}\n${secondLine}` : label(item)}
        </Text>
      </Choice>
    );
  };
  return (
    <>
      {searchable && <SearchBar value={search} onChangeText={setSearch} />}
      <BottomSheetFlatList
        data={found}
        keyExtractor={(option, index) => `${index} ${label(option)}`}
        renderItem={renderItem}
      />
    </>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1, paddingVertical: 10 } });
