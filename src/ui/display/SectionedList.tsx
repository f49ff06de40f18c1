import type { ReactElement } from 'react';
import { FlashList, type FlashListProps } from '@shopify/flash-list';

type Header = string | number;
type Section<Row> = { header: Header; data: readonly Row[] };

interface Props<Row extends object> extends Pick<
  FlashListProps<Header | Row>,
  'ItemSeparatorComponent' | 'ListFooterComponent' | 'ListEmptyComponent' | 'contentContainerStyle'
> {
  sections: readonly Section<Row>[] | Readonly<Record<string, Section<Row>>>;
  renderItem: (row: Row) => ReactElement | null;
  renderSectionHeader: (header: Header) => ReactElement | null;
}

/** A recycling list of rows under headers. */
export function SectionedList<Row extends object>({
  sections,
  renderItem,
  renderSectionHeader,
  ...rest
}: Props<Row>) {
  const isRow = (item: Header | Row): item is Row => typeof item === 'object';
  return (
    <FlashList<Header | Row>
      {...rest}
      data={Object.values(sections).flatMap(({ header, data }) => [header, ...data])}
      getItemType={(item) => (isRow(item) ? 'row' : 'header')}
      renderItem={({ item }) => (isRow(item) ? renderItem(item) : renderSectionHeader(item))}
    />
  );
}
