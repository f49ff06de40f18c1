import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Button } from '../Button';
import { LiveText } from '../LiveText';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props extends Pick<Read<unknown>, 'error' | 'refresh'> {
  /** Of what is lacking, where no heading says it. */
  title?: string;
}

/** Why one value of a form cannot be shown, and the way to try again; a whole screen has `NotLoaded`. */
export function NotLoadedRow({ title, error, refresh }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!title && (
          <Text size={12} color={theme.colors.grey[700]}>
            {title}
          </Text>
        )}
        <LiveText role="alert" color={theme.colors.grey[700]}>
          {getErrorMessage(error)}
        </LiveText>
      </View>
      <Button variant="text" color="primary" fullWidth={false} onPress={refresh}>
        {t('shared:actions.refresh')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  texts: { flex: 1 },
});
