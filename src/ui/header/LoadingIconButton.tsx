import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconButton } from '../IconButton';

interface Props extends ComponentProps<typeof IconButton> {
  loading?: boolean;
}

/** An icon button that is a spinner while busy. */
export function LoadingIconButton({ loading, ...button }: Props) {
  if (!loading) return <IconButton {...button} />;
  return (
    <View style={styles.box}>
      <ActivityIndicator size={button.size ?? 18} color={button.color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 36, height: 36, margin: 6, alignItems: 'center', justifyContent: 'center' },
});
