import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '../theme';

/** Veils its parent while something loads. */
export function LoadingOverlay() {
  return (
    <View style={styles.veil}>
      <ActivityIndicator size="large" color={theme.colors.primary[400]} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
});
