import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';
import { type CheckboxStatus, Choice } from '../controls/Choice';

interface Props {
  children: ReactNode;
  selectionStatus: CheckboxStatus;
  onPress: () => void;
}

export const DivisionSectionHeader = ({ children, selectionStatus, onPress }: Props) => (
  <Choice kind="checkbox" status={selectionStatus} onPress={onPress} style={styles.band}>
    <Text weight="bold" style={styles.title}>
      {children}
    </Text>
  </Choice>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row-reverse',
    paddingLeft: 12,
    backgroundColor: theme.colors.grey[100],
  },
  title: { flex: 1 },
});
