import { SectionList, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '../Text';
import { theme } from '../theme';
import { selectionKeys, type TSLEntity, type TSLSelection } from './tslEntities';
import { TSLRow } from './TSLRow';

interface Props {
  /** What was found, kind by kind. */
  found: readonly TSLEntity[][];
  selection: TSLSelection;
  onSelect: (entity: TSLEntity) => void;
}

export function TSLSearchResults({ found, selection, onSelect }: Props) {
  const { t } = useTranslation();
  return (
    <SectionList
      sections={found.map((data) => ({ data }))}
      keyExtractor={({ kind, _id }) => `${kind} ${_id}`}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      stickySectionHeadersEnabled
      renderSectionHeader={({ section: { data } }) => (
        <Text role="heading" size={12} color={theme.colors.grey[600]} style={styles.title}>
          {t(`tsl.${data[0]?.kind ?? 'member'}`, { count: data.length })}
        </Text>
      )}
      renderItem={({ item }) => (
        <TSLRow
          entity={item}
          isSelected={selection[selectionKeys[item.kind]].includes(item._id)}
          onSelect={onSelect}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8, paddingHorizontal: 12, backgroundColor: theme.colors.white },
});
