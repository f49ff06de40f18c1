import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

type Space = 'default' | 'none';

interface Props {
  title?: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  withBackground?: boolean;
  marginBottom?: Space;
  paddingX?: Space;
  paddingY?: Space;
}

export function FormSection({
  title,
  children,
  style,
  withBackground = true,
  marginBottom = 'default',
  paddingX = 'default',
  paddingY = 'default',
}: Props) {
  return (
    <View style={[styles.section, style]}>
      {!!title && (
        <Text role="heading" weight="bold" style={styles.title}>
          {title}
        </Text>
      )}
      <View
        style={[
          styles.section,
          withBackground && styles.white,
          marginBottom === 'default' && styles.below,
          paddingX === 'default' && styles.sides,
          paddingY === 'default' && styles.ends,
        ]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '100%' },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  white: { borderRadius: 8, backgroundColor: theme.colors.white },
  below: { marginBottom: 16 },
  sides: { paddingHorizontal: 16 },
  ends: { paddingVertical: 16 },
});
