import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { theme } from '@/ui/theme';

const { grey, highlight, white } = theme.colors;

interface Props {
  onDeny: () => void;
  onApprove: () => void;
}

/** Under what was asked for: yes or no. */
export function DecisionBar({ onDeny, onApprove }: Props) {
  const { t } = useTranslation();
  return (
    <ButtonRow style={styles.bar}>
      <Button
        variant="outlined"
        icon="material-community/close"
        iconStyle={{ color: highlight.high }}
        style={styles.choice}
        onPress={onDeny}
      >
        {t('availability:detail.deny')}
      </Button>
      <Button
        variant="outlined"
        icon="material-community/check"
        iconStyle={{ color: highlight.good }}
        style={styles.choice}
        onPress={onApprove}
      >
        {t('availability:detail.approve')}
      </Button>
    </ButtonRow>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, borderTopWidth: 1, borderColor: grey[200], backgroundColor: white },
  choice: { flex: 1 },
});
