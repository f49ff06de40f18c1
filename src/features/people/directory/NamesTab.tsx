import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { sortByText } from '@/model/collections/sortByText';
import { NoResults } from '@/ui/display/NoResults';
import { LongList } from '@/ui/list/LongList';
import { PressableRow } from '@/ui/PressableRow';
import { RowArrow } from '@/ui/RowArrow';
import { SearchBar } from '@/ui/SearchBar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useSearched } from '@/ui/useSearched';

interface Props<Item> {
  read: Pick<Read<Item[]>, 'data' | 'error' | 'refresh'>;
  nameOf: (item: Item) => string;
  /** Longer names are shortened: in one line in the middle, as their ends tell them apart. */
  lines?: number;
  onPress: (item: Item) => void;
}

/** Everything of one kind by name, with a search that asks the service nothing. */
export function NamesTab<Item extends { _id: string }>({
  read,
  nameOf,
  lines,
  onPress,
}: Props<Item>) {
  const { language } = useTranslation().i18n;
  const [search, setSearch] = useState('');
  const searched = useSearched(search);
  const sorted = read.data && sortByText(read.data, nameOf, language);
  return (
    <>
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={sorted?.filter((item) => makeSearchable(nameOf(item)).includes(searched))}
        read={read}
        search={search}
        keyOf={({ _id }) => _id}
        renderRow={(item) => (
          <PressableRow onPress={() => onPress(item)} style={styles.row}>
            <Text
              size={16}
              numberOfLines={lines}
              ellipsizeMode={lines === 1 ? 'middle' : 'tail'}
              style={styles.name}
            >
              {nameOf(item)}
            </Text>
            <RowArrow />
          </PressableRow>
        )}
        empty={<NoResults />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: theme.colors.grey[200],
    backgroundColor: theme.colors.white,
  },
  name: { flex: 1 },
});
