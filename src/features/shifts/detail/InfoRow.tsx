import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

interface Props {
  leftIcon?: string;
  iconAlign?: 'center' | 'flex-start';
  children: ReactNode;
}

/** One fact about a shift, under a line that parts it from the one before. */
export const InfoRow = ({ leftIcon, iconAlign = 'center', children }: Props) => (
  <View style={styles.row}>
    {leftIcon && (
      <View style={{ alignSelf: iconAlign }}>
        <Icon name={leftIcon} size={24} color={grey[700]} />
      </View>
    )}
    <View style={styles.content}>{children}</View>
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
  content: { flex: 1 },
});
