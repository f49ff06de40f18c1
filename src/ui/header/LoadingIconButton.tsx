import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../display/Spinner';
import { IconButton } from '../IconButton';

interface Props extends ComponentProps<typeof IconButton> {
  loading?: boolean;
}

/** An icon button with a spinner in its place while busy. It stays, for the focus to come back to. */
export const LoadingIconButton = ({ loading = false, ...button }: Props) => (
  <View>
    <IconButton
      {...button}
      disabled={loading || button.disabled}
      style={[button.style, loading && styles.hidden]}
    />
    {loading && (
      <Spinner
        size={button.size ?? 18}
        color={button.color}
        aria-label={button.label}
        style={styles.spinner}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
