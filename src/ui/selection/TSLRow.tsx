import { StyleSheet } from 'react-native';
import { keepTogether } from '@/model/formatting/keepTogether';
import { TSLSelectableRow } from './TSLSelectableRow';
import { MemberAvatar } from '../people/MemberAvatar';
import { Text } from '../Text';
import { theme } from '../theme';
import type { TSLEntity } from './tslEntities';

interface Props {
  entity: TSLEntity;
  isSelected: boolean;
  onSelect: (entity: TSLEntity) => void;
}

export function TSLRow({ entity, isSelected, onSelect }: Props) {
  const { kind, name, member } = entity;
  const code = entity.code && keepTogether(entity.code);
  return (
    <TSLSelectableRow item={entity} isSelected={isSelected} onSelect={onSelect}>
      {member && <MemberAvatar member={member} size={30} style={styles.avatar} />}
      {kind === 'location' ? (
        <Text style={styles.name}>{code ? `${code} - ${name}` : name}</Text>
      ) : (
        <Text style={styles.name}>
          {name}
          {!!code && (
            <Text weight="bold" size={12} color={theme.colors.grey[700]}>
              {` - ${code}`}
            </Text>
          )}
        </Text>
      )}
    </TSLSelectableRow>
  );
}

const styles = StyleSheet.create({
  avatar: { marginRight: 8 },
  name: { flex: 1, paddingRight: 12 },
});
