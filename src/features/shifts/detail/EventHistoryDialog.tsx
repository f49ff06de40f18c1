/*
 * Shows the history of a shift as lines of text in a dialog, with a button to close it. The texts
 * are made from the event by a hook, and the parent holds whether the dialog is visible.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { ModalDialog } from '@/ui/overlay/ModalDialog';
import { Text } from '@/ui/Text';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';

interface Props {
  event: ScheduleEventWithRelations;
  isVisible: boolean;
  onDismiss: () => void;
}

/** Who did what with the shift, and when. */
export function EventHistoryDialog({ event, isVisible, onDismiss }: Props) {
  const { t } = useTranslation();
  const { history } = useEventDisplayTexts(event);
  return (
    <ModalDialog visible={isVisible} onDismiss={onDismiss}>
      <Heading size={18}>{t('event:detail.history')}</Heading>
      <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
        {history.map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </ScrollView>
      <Button color="primary" onPress={onDismiss}>
        {t('done')}
      </Button>
    </ModalDialog>
  );
}

/**
 * The list is as high as its lines and no higher, but may shrink when the dialog runs out of room.
 * A long history then scrolls inside it, and the button below stays in view.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 16 },
  lines: { gap: 12 },
});
