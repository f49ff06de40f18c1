import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { Choice } from '../controls/Choice';
import { NoResults } from '../display/NoResults';
import { BottomSheetFlatList, LIST_HEIGHT } from '../overlay/BottomSheetFlatList';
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
  picture?: (option: Option) => ReactNode;
  isMarked?: (option: Option) => boolean;
  isDisabled?: (option: Option) => boolean;
  /** Offers to search the labels. */
  searchable?: boolean;
  /** Few options that people want to see together. */
  isWhole?: boolean;
}

interface Props<Option> extends OptionListProps<Option> {
  kind: 'checkbox' | 'radio';
  /** The text that is searched for, where it outlives the list. */
  search?: readonly [text: string, onChange: (text: string) => void];
  onPress: (option: Option) => void;
}

/** The library's types name another. */
type Scroller = { getInnerViewRef: () => View | null };

/** How many rows are drawn at first, beyond the marked one. */
const AT_FIRST = 10;
/** Drawing more of them up to the marked one may take a second: where people can search, they do. */
const FARTHEST = 60;

/** What a sheet lets people choose from; it opens where the first marked option is, unless it is far and can be searched. */
export function OptionList<Option>({
  kind,
  options,
  label,
  note,
  picture,
  isMarked,
  isDisabled,
  searchable = false,
  isWhole,
  search: given,
  onPress,
}: Props<Option>) {
  const own = useState('');
  const [search, setSearch] = given ?? own;
  const searched = useSearched(search);
  const found = options.filter((option) => {
    const text = label(option);
    return text && makeSearchable(text).includes(searched);
  });

  const [start] = useState(() => found.findIndex((option) => isMarked?.(option)));
  const toDraw = searchable ? Math.min(start, FARTHEST) : start;
  const list = useRef<FlatList<Option>>(null);
  const startRow = useRef<View>(null);
  useLayoutEffect(() => {
    // Not from what is in view: some browsers have scrolled to the marked row by then.
    const scroller = list.current?.getScrollResponder() as Scroller | null | undefined;
    const rows = scroller?.getInnerViewRef();
    if (rows)
      startRow.current?.measureLayout(rows, (_x, top, _width, height) =>
        list.current?.scrollToOffset({
          offset: Math.max(0, top + height / 2 - LIST_HEIGHT / 2),
          animated: false,
        }),
      );
  }, []);

  const renderItem = ({ item, index }: { item: Option; index: number }) => {
    const disabled = isDisabled?.(item);
    const secondLine = note?.(item);
    const choice = (
      <Choice
        kind={kind}
        status={isMarked?.(item) ? 'checked' : 'unchecked'}
        disabled={disabled}
        onPress={() => onPress(item)}
      >
        {picture && <View style={styles.picture}>{picture(item)}</View>}
        <Text
          size={16}
          color={disabled ? theme.colors.grey[500] : theme.colors.black}
          style={styles.label}
        >
          {secondLine ? `${label(item)}\n${secondLine}` : label(item)}
        </Text>
      </Choice>
    );
    return index === start ? <View ref={startRow}>{choice}</View> : choice;
  };
  return (
    <>
      {searchable && <SearchBar value={search} onChangeText={setSearch} />}
      <BottomSheetFlatList
        // What is found is read from the top.
        key={searched}
        {...(kind === 'radio' && browserOnly)}
        role={kind === 'radio' ? 'radiogroup' : undefined}
        ref={list}
        isWhole={isWhole}
        data={found}
        initialNumToRender={toDraw + AT_FIRST}
        ListEmptyComponent={NoResults}
        keyExtractor={(option, index) => `${index} ${label(option)}`}
        renderItem={renderItem}
      />
    </>
  );
}

/** A press on a radio closes the sheet, so that the arrow keys must not press it. */
const browserOnly: object = { dataSet: { choice: 'final' } };

const styles = StyleSheet.create({
  label: { flexShrink: 1, paddingVertical: 10 },
  picture: { width: 40, marginEnd: 12 },
});
