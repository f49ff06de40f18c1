import { StyleSheet, View } from 'react-native';
import { getErrorMessage } from '@/session/getErrorMessage';
import { Text } from '../Text';
import { theme } from '../theme';

/** Lies over the foot of what is shown while nothing newer can be had; nothing moves for it. */
export const StaleNotice = ({ error }: { error: unknown }) => (
  <View style={styles.place}>
    <Text role="status" size={12} weight="medium" color={theme.colors.white} style={styles.notice}>
      {getErrorMessage(error)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 12,
    start: 16,
    end: 16,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  notice: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    textAlign: 'center',
    backgroundColor: theme.colors.grey[800],
  },
});
