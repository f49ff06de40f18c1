import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

export interface ProviderButtonProps {
  children: string;
  disabled?: boolean;
  /** Shows that something has to come before a press can do anything. */
  loading?: boolean;
  onPress: () => void;
}

interface Props extends ProviderButtonProps {
  mark: ReactNode;
  /** Shows that it is disabled; otherwise it only ignores presses. */
  fades?: boolean;
}

/** The button of another provider's sign-in: its mark and what a press does. */
export const ProviderButton = ({ children, mark, disabled, loading, fades, onPress }: Props) => (
  <Pressable
    role="button"
    aria-busy={loading}
    disabled={disabled || loading}
    onPress={onPress}
    android_ripple={{ color: theme.colors.grey[200] }}
    style={({ pressed }) => [
      styles.button,
      pressed && styles.pressed,
      fades && disabled && styles.disabled,
    ]}
  >
    <View style={styles.mark}>
      {loading ? <ActivityIndicator color={theme.colors.primary[400]} /> : mark}
    </View>
    <Text weight="semiBold" size={16} style={styles.caption}>
      {children}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 46,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.colors.grey[300],
  },
  pressed: { backgroundColor: theme.colors.grey[50] },
  disabled: { opacity: 0.65 },
  mark: { width: 24, height: 24, marginRight: 12 },
  caption: { flexShrink: 1 },
});
