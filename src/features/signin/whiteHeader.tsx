import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const tint = theme.colors.primary[500];

interface Props {
  /** Where the way back leads. */
  children: string;
  onPress: () => void;
}

function BackButton({ children, onPress }: Props) {
  // The bar would let it grow past its edge.
  const { width } = useWindowDimensions();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.back, { maxWidth: width }, pressed && styles.pressed]}
    >
      <Icon name="material-community/arrow-left" size={24} color={tint} />
      <Text {...shrinkToFit} size={16} color={tint} style={styles.label}>
        {children}
      </Text>
    </Pressable>
  );
}

/** The header of the sign-in screens: nothing but the way back. */
export const whiteHeader = (
  backLabel: string,
  goBack: () => void,
): NativeStackNavigationOptions => ({
  title: '',
  headerTitle: () => null,
  headerStyle: { backgroundColor: theme.colors.white },
  headerShadowVisible: false,
  headerLeft: () => <BackButton onPress={goBack}>{backLabel}</BackButton>,
});

const styles = StyleSheet.create({
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  label: { flexShrink: 1, maxHeight: 44 },
  pressed: { opacity: 0.6 },
});
