import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '../Text';
import { theme } from '../theme';
import { EmptyBase } from './EmptyBase';
import { EmptyPicture } from './EmptyPicture';

interface Props {
  /** What the list would show: it chooses the picture, and the title where none is given. */
  stats: string;
  title?: string;
  /** False where no filters hide anything. */
  subtitle?: string | false;
  /** What can be done about it. */
  children?: ReactNode;
}

/** In place of a list that has nothing to show. */
export function EmptyState({ stats, title, subtitle, children }: Props) {
  const { t } = useTranslation();
  return (
    <SafeAreaView style={styles.screen}>
      <EmptyBase picture={<EmptyPicture stats={stats} />}>
        <Text weight="bold" size={16} color={theme.colors.grey[700]} style={styles.text}>
          {title || t(`dashboard:listEmptyState.${stats}` as TextKey)}
        </Text>
        {subtitle !== false && (
          <Text weight="medium" color={theme.colors.grey[700]} style={styles.text}>
            {subtitle || t('dashboard:listEmptyState.subtitle')}
          </Text>
        )}
        {children}
      </EmptyBase>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  text: { textAlign: 'center' },
});
