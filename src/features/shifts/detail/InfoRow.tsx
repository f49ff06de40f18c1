import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

interface Props {
  leftIcon: string;
  iconAlign?: 'center' | 'flex-start';
  title?: ReactNode;
  /** A text stands under the title in grey. */
  children?: ReactNode;
}

/** One fact about a shift, under a line that parts it from the one before. */
export const InfoRow = ({ leftIcon, iconAlign = 'center', title, children }: Props) => (
  <View style={styles.row}>
    <View style={{ alignSelf: iconAlign }}>
      <Icon name={leftIcon} size={24} color={grey[700]} />
    </View>
    <View style={[styles.content, iconAlign === 'flex-start' && styles.besideIcon]}>
      {!!title && <Text weight="medium">{title}</Text>}
      {typeof children === 'string' ? <Text color={grey[700]}>{children}</Text> : children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 15,
    paddingTop: 15,
    borderTopWidth: 1,
    borderColor: grey[300],
  },
  content: { flex: 1, justifyContent: 'center', gap: 2 },
  // The first line stands in the middle of the icon.
  besideIcon: { paddingTop: 3 },
});
