import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { LiveText } from '@/ui/LiveText';
import { theme } from '@/ui/theme';

interface Props {
  label: string;
  onPress: () => void;
}

/** Stands at the foot of the lists until the filters are reset. */
export function BrokenFiltersSnackbar({ label, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.snackbar}>
      <LiveText role="alert" color={theme.colors.black} style={styles.label}>
        {label}
      </LiveText>
      <Button fullWidth={false} onPress={onPress} style={styles.action}>
        {t('shared:actions.reset')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  snackbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 8,
    padding: 12,
    borderRadius: 6,
    backgroundColor: theme.colors.highlight.medium,
    ...theme.shadows.ios,
  },
  label: { flex: 1 },
  action: { backgroundColor: theme.colors.white },
});
