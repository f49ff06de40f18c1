/*
 * Tells whether the hours have been validated and locked, with one line for each that applies and
 * the wording taken from useEventDisplayTexts. When neither applies, nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';

const { grey, highlight } = theme.colors;

/** Who has agreed to the hours, and who has closed them. */
export function EventDetailValidationStatus({ event }: { event: ScheduleEventWithRelations }) {
  const { lockedBy, validatedBy } = useEventDisplayTexts(event);
  const { isValidated, locked, lockedByMember } = event.clockingWithRelations ?? {};
  // The lock line needs both the flag and the member; a lock whose member is absent shows no line.
  const isLocked = !!locked && !!lockedByMember;
  // Returning here keeps the container, padded by 16 above and below, from leaving an empty strip
  // 32 high.
  if (!isValidated && !isLocked) return null;
  return (
    <View style={styles.lines}>
      {isValidated && (
        <View style={styles.line}>
          <Icon name="material/check-circle" color={highlight.good} />
          <Text weight="bold" style={styles.text}>
            {validatedBy}
          </Text>
        </View>
      )}
      {isLocked && (
        <View style={styles.line}>
          <Icon name="material-community/lock" color={grey[500]} />
          <Text weight="bold" style={styles.text}>
            {lockedBy}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 10, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
