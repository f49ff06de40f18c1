import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** The hours of a shift: what was planned, punched and will be paid, one below the other. */
export function EventDetailClockingSectionWrapper({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.frame}>
      <Text role="heading" size={16} weight="bold" style={styles.title}>
        {t('dashboard:myTimesheet')}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderTopWidth: 10, borderColor: theme.colors.grey[100] },
  title: { padding: 16 },
});
