/*
 * Lists the way of an invitation as small lines: a fallback remark, the time it was sent, on
 * request the times it was seen and resent, and last what the member answered. The steps are pairs
 * of text key and time, and those without a time are skipped. The answer takes its icon, colour
 * and text from a table by status. One line component draws them all, and having a colour is what
 * makes the answer stand out from the grey steps.
 */
import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible } from '@/model/organisation/colors';
import { useLocalization } from '@/model/formatting/useLocalization';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import type { EventAnswerWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { toDateTime } from '@/model/time/instants';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, highlight, white } = theme.colors;
const CHECK = 'material/check-circle';

type Look = { icon: string; color: string; text: TextKey };

/** What a member has said; who waits has not, and what is selected in a swap stands on the offer. */
const statusLooks: Partial<Record<EventAnswerStatus, Look>> = {
  [EventAnswerStatus.Accepted]: {
    icon: CHECK,
    color: highlight.good,
    text: 'event:detail.answers.answerStatus.accepted',
  },
  [EventAnswerStatus.Needs_approval]: {
    icon: 'custom/raised-hand-circle',
    color: highlight.good,
    text: 'event:detail.answers.answerStatus.needs_approval',
  },
  [EventAnswerStatus.Maybe]: {
    icon: CHECK,
    color: highlight.medium,
    text: 'event:detail.answers.answerStatus.maybe',
  },
  [EventAnswerStatus.Refused]: {
    icon: 'material-community/close-circle',
    color: highlight.high,
    text: 'event:detail.answers.answerStatus.refused',
  },
};

interface Props {
  answer: EventAnswerWithRelations;
  isFallback: boolean;
  /**
   * Adds the seen and resent steps to the list.
   */
  showAdminAction: boolean;
  showStatus: boolean;
}

/** The way of an invitation, step by step. */
export function AnswerStatusLines({ answer, isFallback, showAdminAction, showStatus }: Props) {
  const { t } = useTranslation();
  // Ends up false or undefined when the status is not wanted or has no entry in statusLooks; no
  // answer line is drawn then.
  const look = showStatus && statusLooks[answer.status];
  // An eventId on the answer leaves the first step without a time, so it is skipped in the same
  // way as a step that has not happened.
  const steps: [TextKey, DateTime | undefined][] = [
    // A colleague who offers a shift in exchange was not invited.
    ['event:detail.answers.invitedAt', answer.eventId ? undefined : answer.createdAtDateTime],
  ];
  // The order is fixed and not sorted by time, so the resend stands last even if the invitation
  // was seen after it.
  if (showAdminAction)
    steps.push(
      ['event:detail.answers.inAppSeenAt', answer.inAppSeenAtDateTime],
      ['event:detail.answers.emailSeenAt', answer.emailSeenAtDateTime],
      ['event:detail.answers.smsSeenAt', answer.smsSeenAtDateTime],
      ['event:detail.answers.resentAt', answer.resentAtDateTime],
    );
  return (
    <View style={styles.lines}>
      {isFallback && (
        <Line
          icon="material-community/information-outline"
          text={t('event:detail.answers.fallback')}
        />
      )}
      {steps.map(([key, at]) => at && <Line key={key} icon={CHECK} text={t(key)} at={at} />)}
      {look && <Line {...look} text={t(look.text)} at={toDateTime(answer.updatedAt)} />}
    </View>
  );
}

interface LineProps {
  icon: string;
  /**
   * When given, the icon takes it as it is, and the text turns semi-bold in a version made legible
   * on white. The time after it stays grey.
   */
  color?: string;
  text: string;
  /**
   * Follows the text in brackets; when undefined, the brackets are left out too.
   */
  at?: DateTime;
}

function Line({ icon, color, text, at }: LineProps) {
  const { formatDateAndTime } = useLocalization();
  return (
    <View style={styles.line}>
      <Icon inText name={icon} size={16} color={color ?? grey[600]} />
      <Text size={12} color={grey[700]} style={styles.text}>
        {color ? (
          <Text size={12} weight="semiBold" color={makeLegible(color, white)}>
            {text}
          </Text>
        ) : (
          text
        )}
        {at && ` (${formatDateAndTime(at)})`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 2 },
  line: { flexDirection: 'row', gap: 4 },
  text: { flex: 1 },
});
