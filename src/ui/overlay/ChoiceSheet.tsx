import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { makeSearchable } from '@/model/organisation/makeSearchable';
import { Choice } from '../controls/Choice';
import { SearchBar } from '../SearchBar';
import { Text } from '../Text';
import { theme } from '../theme';
import { BottomSheet } from './BottomSheet';
import { BottomSheetFlatList } from './BottomSheetFlatList';

interface Props<Option> {
  visible: boolean;
  title?: string;
  options: readonly Option[];
  label: (option: Option) => string;
  isMarked?: (option: Option) => boolean;
  /** Offers to search the labels. */
  searchable?: boolean;
  /** A press on an option; the sheet asks to be hidden right after it. */
  onChoose: (option: Option) => void;
  onDismiss: () => void;
}

/** One of several options, chosen with one press. */
export function ChoiceSheet<Option>({ visible, title, onDismiss, ...list }: Props<Option>) {
  return (
    <BottomSheet visible={visible} title={title} onDismiss={onDismiss} hasList>
      <Options {...list} onDismiss={onDismiss} />
    </BottomSheet>
  );
}

function Options<Option>({
  options,
  label,
  isMarked,
  searchable = false,
  onChoose,
  onDismiss,
}: Omit<Props<Option>, 'visible' | 'title'>) {
  const [search, setSearch] = useState('');
  const wanted = makeSearchable(search);
  const found = options.filter((option) => makeSearchable(label(option)).includes(wanted));
  return (
    <>
      {searchable && <SearchBar value={search} onChangeText={setSearch} />}
      <BottomSheetFlatList
        data={found}
        keyExtractor={(option, index) => `${index} ${label(option)}`}
        renderItem={({ item }) => (
          <Choice
            kind="radio"
            status={isMarked?.(item) ? 'checked' : 'unchecked'}
            uncheckedColor={theme.colors.grey[300]}
            onPress={() => {
              onChoose(item);
              onDismiss();
            }}
          >
            <Text size={16} style={styles.label}>
              {label(item)}
            </Text>
          </Choice>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1, paddingVertical: 10 } });
