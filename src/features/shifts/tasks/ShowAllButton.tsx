import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';

interface Props {
  isWhole: boolean;
  onChange: (isWhole: boolean) => void;
}

/** Below the first tasks of a shift: shows the others, or hides them again. */
export function ShowAllButton({ isWhole, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Button
      color="tonal"
      fullWidth={false}
      style={styles.button}
      onPress={() => onChange(!isWhole)}
    >
      {t(isWhole ? 'event:detail.actions.showLess' : 'event:detail.actions.showAll')}
    </Button>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: 10 } });
