import { StyleSheet, View } from 'react-native';
import type { NextPage } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '../Button';

/** Below the rows of a list that grows only when somebody asks for it. */
export function LoadMore({ isLoadingMore = false, loadMore }: Partial<NextPage>) {
  const { t } = useTranslation();
  return (
    <View style={styles.more}>
      <Button color="primary" variant="text" loading={isLoadingMore} onPress={loadMore}>
        {t('loadMore')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ more: { padding: 8 } });
