import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** What a sign-in screen has to say besides, such as the terms that hold. */
export const SmallPrint = ({ children }: { children: ReactNode }) => (
  <Text size={12} color={theme.colors.grey[700]} style={styles.centred}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
