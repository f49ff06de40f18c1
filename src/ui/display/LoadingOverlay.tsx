import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Veils its parent while something loads. */
export function LoadingOverlay() {
  return (
    <View style={styles.veil}>
      <Spinner size="large" />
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
