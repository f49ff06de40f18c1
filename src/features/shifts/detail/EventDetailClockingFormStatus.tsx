/*
 * Shows a heading for the clocking-in form and, below it, a coloured box with the outcome. Colour
 * and text are looked up together by the status of the form; a status without an entry leaves the
 * heading on its own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FormResponseStatus } from '@/model/scheduling/clocking/EventClockingEntry';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { DetailSection } from './DetailSection';

const { error, success, white } = theme.colors;

/**
 * Each pair is read by position, colour first and translation key second. The const assertion
 * keeps the keys as literal types instead of widening them to string.
 */
const looks = {
  [FormResponseStatus.COMPLETED]: [success[700], 'event:detail.clockingFormSuccess'],
  [FormResponseStatus.FAILED]: [error[600], 'event:detail.clockingFormFailed'],
} as const;

/** How the questions were answered that came with clocking in. */
export function EventDetailClockingFormStatus({ event }: { event: ScheduleEvent }) {
  const { t } = useTranslation();
  const status = event.clocking?.in?.formStatus;
  // A missing status and one that is not in the table both end in the empty list, so text is
  // undefined and no box is drawn.
  const [backgroundColor, text] = (status && looks[status]) ?? [];
  return (
    <DetailSection>
      <Text role="heading" weight="bold">
        {t('event:detail.clockingForm')}
      </Text>
      {text && (
        <View style={[styles.result, { backgroundColor }]}>
          <Text weight="bold" color={white}>
            {t(text)}
          </Text>
        </View>
      )}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', marginTop: 10, padding: 10, borderRadius: 6 },
});
