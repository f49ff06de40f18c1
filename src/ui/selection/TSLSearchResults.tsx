import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { LongList } from '../list/LongList';
import { Text } from '../Text';
import { theme } from '../theme';
import { type TSLEntity, type TSLKind, type TSLSelection } from './tslEntities';
import { TSLRow } from './TSLRow';

interface Props {
  /** What was found, kind by kind. */
  found: readonly TSLEntity[][];
  search: string;
  selection: TSLSelection;
  onSelect: (entity: TSLEntity) => void;
}

type Title = { titleOf: TSLKind; count: number };

const isTitle = (row: Title | TSLEntity): row is Title => 'titleOf' in row;

export function TSLSearchResults({ found, search, selection, onSelect }: Props) {
  const { t } = useTranslation();
  const rows = found.flatMap((entities) => {
    const title = entities[0] && { titleOf: entities[0].kind, count: entities.length };
    return title ? [title, ...entities] : [];
  });
  const selected = new Set(Object.values(selection).flat());
  return (
    <LongList<Title | TSLEntity>
      data={rows}
      search={search}
      keyOf={(row) => (isTitle(row) ? row.titleOf : `${row.kind} ${row._id}`)}
      typeOf={(row) => (isTitle(row) ? 'title' : row.kind)}
      renderRow={(row) =>
        isTitle(row) ? (
          <Text role="heading" size={12} color={theme.colors.grey[700]} style={styles.title}>
            {t(`tsl.${row.titleOf}`, { count: row.count })}
          </Text>
        ) : (
          <TSLRow entity={row} isSelected={selected.has(row._id)} onSelect={onSelect} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: theme.colors.white },
});
