/*
 * Lists the shifts that colleagues offer in exchange, grouped under the name and avatar of the one
 * who offers them. The offers arrive already grouped, and the status of each answer sets how its
 * card looks. Nothing can be answered here, and without offers nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { SwapEventCard } from '../card/SwapEventCard';
import { DetailSection } from './DetailSection';
import { groupSwapOffers } from './groupSwapOffers';

const { Needs_approval, Refused, Selected } = EventAnswerStatus;

/** What the colleagues offer for the shift. It is answered under the state of the shift. */
export function EventDetailSwapSuggestions({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  // The flat list of answers serves the count and the decision, the groups serve the drawing. With
  // three answers from two colleagues the heading counts 3, not 2.
  const { answers, groups } = groupSwapOffers(event);
  if (!groups.length) return null;
  // Looks across the answers of all colleagues, not within one group. If one of three offers is
  // selected, all three cards become ghosts, and the chosen one is marked as selected besides.
  const isDecided = answers.some(({ status }) => status === Selected);
  return (
    <DetailSection>
      <Text role="heading" size={16} weight="bold">
        {t('event:swap.suggestedListHeader', { count: answers.length })}
      </Text>
      {groups.map(({ member, offers }) => (
        <View key={member._id} style={styles.group}>
          <View style={styles.member}>
            <MemberAvatar member={member} size={40} />
            <Text size={16} style={styles.name}>
              {member.fullName}
            </Text>
          </View>
          {offers.map(({ answer, event: offered }) => (
            <SwapEventCard
              key={answer._id}
              event={offered}
              selected={answer.status === Selected}
              interested={answer.status === Needs_approval}
              declined={answer.status === Refused}
              ghost={isDecided}
            />
          ))}
        </View>
      ))}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  group: {
    gap: 10,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: theme.colors.grey[300],
  },
  member: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
