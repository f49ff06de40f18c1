import { StyleSheet, View } from 'react-native';
import { useIsPlanner } from '@/model/account/SessionContext';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useEditRight } from '../events/useEditRight';
import type { EventTexts } from '../texts/EventTexts';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
  texts: EventTexts;
  color: string;
}

/** What else there is about a shift, in a few small icons. */
export function EventSigns({ event, texts, color }: Props) {
  const canEdit = useEditRight();
  const isPlanner = useIsPlanner();
  return (
    // Whoever listens opens the shift for these.
    <View style={styles.signs} aria-hidden>
      {event.isRecurrent && <Sign icon="custom/event-repeat" />}
      {event.hasPaidBreaks && (
        <Sign icon="custom/free-breakfast" text={texts.paidBreaks} color={color} />
      )}
      {event.hasUnpaidBreaks && (
        <Sign icon="material/restaurant" text={texts.unpaidBreak} color={color} />
      )}
      {!!event.note && <Sign icon="material-community/message-text-outline" />}
      {!!event.internalNote && canEdit(event) && (
        <Sign icon="material-community/message-text-lock-outline" />
      )}
      {event.hasPremiums && <Sign icon="custom/premium" />}
      {!!event.seenAt && isPlanner && <Sign icon="material-community/eye-outline" />}
    </View>
  );
}

function Sign({ icon, text, color }: { icon: string; text?: string; color?: string }) {
  const drawing = <Icon inText name={icon} size={12} color={grey[600]} />;
  if (!text) return drawing;
  return (
    <View style={styles.sign}>
      {drawing}
      <Text size={12} color={color}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  signs: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
  },
  sign: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
