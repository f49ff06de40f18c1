import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { AnswerButton } from './AnswerButton';

interface Props {
  loading: boolean;
  onPress: () => void;
}

/** Ends a form at the bottom of its page, where the thumb is, and below its last field in a longer one. */
export function ConfirmButton(props: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.end}>
      <AnswerButton variant="contained" color="primary" {...props}>
        {t('shared:actions.confirm')}
      </AnswerButton>
    </View>
  );
}

const styles = StyleSheet.create({ end: { marginTop: 'auto' } });
