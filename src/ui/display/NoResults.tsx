import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { LiveText } from '../LiveText';
import { theme } from '../theme';

/** In place of what a search has not found. */
export function NoResults() {
  const { t } = useTranslation();
  return (
    <LiveText role="status" color={theme.colors.grey[700]} style={styles.line}>
      {t('noResults')}
    </LiveText>
  );
}

const styles = StyleSheet.create({ line: { padding: 16, textAlign: 'center' } });
