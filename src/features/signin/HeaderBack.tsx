import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const color = theme.colors.primary[400];

interface Props {
  children: ReactNode;
  onPress: () => void;
}

/** The way back in the white headers of the sign-in screens: an arrow and where it leads. */
export const HeaderBack = ({ children, onPress }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    android_ripple={{ borderless: true }}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name="material-community/arrow-left" size={24} color={color} />
    <Text size={16} color={color}>
      {children}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingRight: 8 },
  pressed: { opacity: 0.6 },
});
