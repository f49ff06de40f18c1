import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { isNotFound } from '@/http/HttpError';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { LiveText } from '../LiveText';
import { theme } from '../theme';
import { EmptyBase } from './EmptyBase';
import { Spinner } from './Spinner';

const { colors } = theme;

interface Props extends Partial<Pick<Read<unknown>, 'error' | 'refresh'>> {
  /** The whole screen is about one record: there is only the way back once it no longer exists. */
  leadsBack?: boolean;
}

/** In place of what a read has not brought yet: that it loads, or why it cannot and the way to try again. */
export function NotLoaded({ error, refresh, leadsBack }: Props) {
  const { t } = useTranslation();
  const navigation = use(NavigationContext);
  const isGone = leadsBack && isNotFound(error) && navigation?.canGoBack();
  if (!error) return <Spinner size="large" style={styles.spinner} />;
  return (
    <EmptyBase
      picture={
        <Icon name="material-community/alert-circle-outline" size={48} color={colors.grey[500]} />
      }
    >
      <LiveText role="alert" size={16} color={colors.grey[700]} style={styles.text}>
        {getErrorMessage(error)}
      </LiveText>
      <Button
        variant="outlined"
        fullWidth={false}
        onPress={isGone ? () => navigation?.goBack() : refresh}
      >
        {t(isGone ? 'back' : 'shared:actions.refresh')}
      </Button>
    </EmptyBase>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1, padding: 24 },
  text: { textAlign: 'center' },
});
