/*
 * Hides the team and the way to the history behind a button that opens and closes them. Two
 * separate flags hold the state: one for the collapsible part, one for the history dialog, which
 * is opened from a link inside that part.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { Collapsible } from '@/ui/layout/Collapsible';
import { TextLink } from '@/ui/TextLink';
import { EventHistoryDialog } from './EventHistoryDialog';
import { InfoRow } from './InfoRow';

/** What few people look for: the team, and who did what with the shift. */
export function MoreInfo({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const [isOpen, setIsOpen] = useState(false);
  // Kept apart from the other flag, and the dialog is drawn outside the collapsible part. Closing
  // the history therefore leaves the extra rows open, and the dialog is not bound to the height of
  // what folds.
  const [isHistoryShown, setIsHistoryShown] = useState(false);
  return (
    <>
      <Collapsible in={isOpen}>
        {event.team && (
          <InfoRow leftIcon="custom/team" title={t('fields.team')}>
            {nameOf(event.team)}
          </InfoRow>
        )}
        <InfoRow leftIcon="material/done-all">
          <TextLink weight="medium" onPress={() => setIsHistoryShown(true)}>
            {t('event:detail.viewLog')}
          </TextLink>
        </InfoRow>
      </Collapsible>
      <Button
        color="tonal"
        fullWidth={false}
        style={styles.toggle}
        onPress={() => setIsOpen(!isOpen)}
      >
        {t(isOpen ? 'event:detail.actions.lessInfo' : 'event:detail.actions.moreInfo')}
      </Button>
      <EventHistoryDialog
        event={event}
        isVisible={isHistoryShown}
        onDismiss={() => setIsHistoryShown(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ toggle: { alignSelf: 'center', marginTop: 15 } });
