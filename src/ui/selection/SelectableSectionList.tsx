import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { DivisionSectionHeader } from './DivisionSectionHeader';
import { SelectAllRow } from './SelectAllRow';
import { NoResults } from '../display/NoResults';
import { LongList } from '../list/LongList';
import { SearchBar } from '../SearchBar';
import { SectionHeaderText } from './SectionHeaderText';
import { statusOf, statusOfItems, toggleId, toggleItems } from './selectedIds';

export type SelectableSection<Item> = {
  key: string;
  /** Without one the rows have no header. */
  title?: string;
  /** The header only tells what the rows are. */
  isPlain?: boolean;
  data: readonly Item[];
};

interface Props<Item> {
  /** Absent until they have come. */
  items: readonly Item[] | undefined;
  /** Where they come from: it tells why there are none yet. */
  read: Pick<Read<unknown>, 'error' | 'refresh'>;
  search: string;
  onSearch: (text: string) => void;
  /** What the search looks at. */
  textOf: (item: Item) => string;
  divide: (found: Item[]) => SelectableSection<Item>[];
  /** Names the row that selects everything. */
  allLabel?: string;
  selectedIds: readonly string[];
  onChange: (ids: string[]) => void;
  /** What a press on a header leaves selected, where the search may hide some of its items. */
  toggleSection?: (section: SelectableSection<Item>) => string[];
  renderItem: (item: Item, isSelected: boolean, onPress: () => void) => ReactElement;
  footer?: ReactElement;
}

type Row<Item> =
  | { key: string; type: 'all' }
  | { key: string; type: 'section'; section: SelectableSection<Item> }
  | { key: string; type: 'item'; item: Item; isSelected: boolean };

/** Lets people search among many things, and select them one by one, by section or all at once. */
export function SelectableSectionList<Item extends { _id: string }>({
  items,
  read,
  search,
  onSearch,
  textOf,
  divide,
  allLabel,
  selectedIds,
  onChange,
  toggleSection,
  renderItem,
  footer,
}: Props<Item>) {
  const searched = makeSearchable(search);
  const found = items?.filter((item) => makeSearchable(textOf(item)).includes(searched));
  const selected = new Set(selectedIds);
  const rows = found && [
    ...(allLabel && !search && found.length ? [{ key: 'all', type: 'all' as const }] : []),
    ...divide(found).flatMap((section): Row<Item>[] => [
      ...(section.title ? [{ key: section.key, type: 'section' as const, section }] : []),
      ...section.data.map((item) => ({
        key: `${section.key} ${item._id}`,
        type: 'item' as const,
        item,
        isSelected: selected.has(item._id),
      })),
    ]),
  ];

  const renderHeader = (section: SelectableSection<Item>) =>
    section.isPlain ? (
      <SectionHeaderText>{section.title ?? ''}</SectionHeaderText>
    ) : (
      <DivisionSectionHeader
        selectionStatus={statusOfItems(section.data, selectedIds)}
        onPress={() => onChange(toggleSection?.(section) ?? toggleItems(section.data, selectedIds))}
      >
        {section.title}
      </DivisionSectionHeader>
    );
  return (
    <View style={styles.list}>
      <SearchBar value={search} onChangeText={onSearch} />
      <LongList
        data={rows}
        read={items ? undefined : read}
        search={search}
        keyOf={({ key }) => key}
        typeOf={({ type }) => type}
        renderRow={(row) => {
          if (row.type === 'section') return renderHeader(row.section);
          if (row.type === 'item')
            return renderItem(row.item, row.isSelected, () =>
              onChange(toggleId(selectedIds, row.item._id)),
            );
          return (
            <SelectAllRow
              label={allLabel ?? ''}
              selectionStatus={statusOf(selectedIds.length, items?.length ?? 0)}
              onSelectAll={() =>
                onChange(selectedIds.length ? [] : (items ?? []).map(({ _id }) => _id))
              }
            />
          );
        }}
        empty={<NoResults />}
        footer={footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
