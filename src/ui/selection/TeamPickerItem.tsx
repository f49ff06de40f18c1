import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';
import { Choice } from '../controls/Choice';

interface Props {
  team: Team;
  isSelected: boolean;
  onPressItem: (team: Team) => void;
  iconVsible?: boolean;
  /** The label, in place of the team's name. */
  children?: ReactNode;
}

export function TeamPickerItem({
  team,
  isSelected,
  onPressItem,
  iconVsible = true,
  children,
}: Props) {
  const nameOf = useNameOf();
  return (
    <Choice
      kind="checkbox"
      status={isSelected ? 'checked' : 'unchecked'}
      onPress={() => onPressItem(team)}
      style={styles.row}
    >
      {iconVsible && (
        <Icon
          name="material-community/account-multiple-outline"
          size={24}
          color={theme.colors.grey[300]}
          style={styles.icon}
        />
      )}
      <Text style={styles.label}>{children ?? nameOf(team)}</Text>
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderColor: theme.colors.grey[100] },
  icon: { marginEnd: 10 },
  label: { flexShrink: 1, maxWidth: '90%' },
});
