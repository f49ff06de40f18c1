/*
 * Heads the card with the avatar, the name and the skill of whoever works the shift. An open shift
 * gets a fixed text in place of a name, and the skill line is left out when the event has none.
 * Pressing the avatar opens the member.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventDetailModalRoute } from '@/routes/shifts';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { EventAvatar } from '../card/EventAvatar';
import { openInShift } from '../commands/openInShift';

const { Member } = EventDetailModalRoute;

/** Who works the shift, and as what. */
export function EventInfoHeader({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const navigation = useNavigation();
  const { member, memberId, skill } = event;
  // Depends on the id and not on the loaded member, so the way to the member exists even while the
  // name is still missing. Without an id there is no handler, and the avatar has nothing to open.
  const openMember = memberId ? () => openInShift(navigation, Member, { memberId }) : undefined;
  return (
    <View style={styles.row}>
      <EventAvatar event={event} onPress={openMember} />
      <View style={styles.texts}>
        <Text size={16} weight="bold">
          {event.isOpen ? t('event:manage.modes.openShift') : member?.fullName}
        </Text>
        {skill && <Text color={theme.colors.grey[700]}>{nameOf(skill)}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
