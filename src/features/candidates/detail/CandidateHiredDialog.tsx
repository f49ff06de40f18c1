/*
 * Wraps the general Dialog with a picture, three translated texts and one button. It holds no
 * state: the parent decides when it shows and has to clear that in onDismiss.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Dialog } from '@/ui/overlay/Dialog';
import { Text } from '@/ui/Text';
import { HandBravo } from './HandBravo';

interface Props {
  visible: boolean;
  /**
   * Runs both for the button and for dismissal, so the parent cannot tell them apart.
   */
  onDismiss: () => void;
}

/** Congratulates, and says where a hired candidate becomes an employee. */
export function CandidateHiredDialog({ visible, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    <Dialog
      visible={visible}
      customImage={<HandBravo size={140} />}
      title={t('event:candidateDetail.hiredDialog.title')}
      contentText={t('event:candidateDetail.hiredDialog.subtitle')}
      primaryActionText={t('ok').toUpperCase()}
      confirmAction={onDismiss}
      onDismiss={onDismiss}
    >
      <Text weight="bold" style={styles.centred}>
        {t('event:candidateDetail.hiredDialog.content')}
      </Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
