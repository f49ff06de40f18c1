import type { ComponentType, ReactElement } from 'react';
import { LongList, type LongListProps } from './LongList';

type Header = string | number;
type Section<Row> = { header: Header; data: readonly Row[] };

interface Props<Row extends object> extends Pick<LongListProps<Row>, 'read' | 'search'> {
  sections: readonly Section<Row>[] | Readonly<Record<string, Section<Row>>> | undefined;
  renderItem: (row: Row) => ReactElement | null;
  renderSectionHeader: (header: Header) => ReactElement | null;
  ItemSeparatorComponent?: ComponentType;
  ListFooterComponent?: ReactElement;
  ListEmptyComponent?: ReactElement;
}

type Line<Row> = { key: string; header: Header } | { key: string; row: Row; isLast: boolean };

const keyOf = (row: object, place: number) =>
  '_id' in row && typeof row._id === 'string' ? row._id : String(place);

/** A list of rows under headers. */
export function SectionedList<Row extends object>({
  sections,
  renderItem,
  renderSectionHeader,
  ItemSeparatorComponent: Separator,
  ListFooterComponent,
  ListEmptyComponent,
  read,
  search,
}: Props<Row>) {
  const lines =
    sections &&
    Object.values(sections).flatMap(({ header, data }): Line<Row>[] => [
      { key: `${header}`, header },
      ...data.map((row, place) => ({
        key: `${header} ${keyOf(row, place)}`,
        row,
        isLast: place === data.length - 1,
      })),
    ]);
  return (
    <LongList
      data={lines}
      read={read}
      search={search}
      keyOf={({ key }) => key}
      typeOf={(line) => ('row' in line ? 'row' : 'header')}
      renderRow={(line) =>
        'row' in line ? (
          <>
            {renderItem(line.row)}
            {Separator && !line.isLast && <Separator />}
          </>
        ) : (
          <>{renderSectionHeader(line.header)}</>
        )
      }
      empty={ListEmptyComponent}
      footer={ListFooterComponent}
    />
  );
}
