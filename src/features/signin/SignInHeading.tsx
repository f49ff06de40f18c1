import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Heading } from '@/ui/Heading';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  icon?: string;
  /** Stands in place of an icon. */
  picture?: ReactNode;
  title: ReactNode;
  subtitle?: ReactNode;
}

/** What a sign-in screen begins with: what it is for, and what to do. */
export const SignInHeading = ({ icon, picture, title, subtitle }: Props) => (
  <View style={styles.heading}>
    {icon && <Icon name={icon} size={60} color={theme.colors.secondary[400]} />}
    {picture}
    <Heading size={24} style={styles.centred}>
      {title}
    </Heading>
    {subtitle && (
      <Text size={16} color={theme.colors.grey[700]} style={styles.centred}>
        {subtitle}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: 16 },
  centred: { textAlign: 'center' },
});
