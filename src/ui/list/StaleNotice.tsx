import { StyleSheet, View } from 'react-native';
import { getErrorMessage } from '@/http/getErrorMessage';
import { FAB_SPACE } from '../FloatingButton';
import { LiveText } from '../LiveText';
import { theme } from '../theme';

interface Props {
  error: unknown;
  /** Keeps clear of the round button in the corner. */
  besideFab?: boolean;
}

/** Lies over the foot of what is shown while nothing newer can be had; nothing moves for it. */
export const StaleNotice = ({ error, besideFab }: Props) => (
  <View style={[styles.place, besideFab && styles.besideFab]}>
    <LiveText
      role="status"
      size={12}
      weight="medium"
      color={theme.colors.white}
      style={styles.notice}
    >
      {getErrorMessage(error)}
    </LiveText>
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
  besideFab: { end: FAB_SPACE },
  notice: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 8,
    textAlign: 'center',
    backgroundColor: theme.colors.grey[800],
  },
});
