/*
 * Shows one announcement with its author, text, attachments, poll and readers. The announcement
 * and its messages come from one hook, the poll's results from another that needs the id of the
 * poll message found among them. The messages are then sorted by type and content into the parts
 * of the page. Who may see results and names is settled here once and passed down. A press on the
 * answerers or readers opens a list screen with the members as params.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentMember } from '@/model/account/SessionContext';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { ChatMessageType } from '@/model/scheduling/chat/ChatMessage';
import type { ScreenProps } from '@/routes/main';
import { type AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { LinkifiedText } from '@/ui/display/LinkifiedText';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Heading } from '@/ui/Heading';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { AnnouncementAttachments } from './AnnouncementAttachments';
import { AnnouncementPollView } from './AnnouncementPollView';
import { useAnnouncement } from './useAnnouncement';
import { useAnnouncementPoll } from './useAnnouncementPoll';
import { ViewedByButton } from './ViewedByButton';

type Props = ScreenProps<AnnouncementParams, AnnouncementRoute.Detail>;

/** Of a longer title the bar shows the first letters only: then it stands above the text, too. */
const FITS_THE_BAR = 24;

export function AnnouncementDetailScreen({ navigation, route }: Props) {
  const { announcementId } = route.params;
  const { formatDate } = useLocalization();
  const nameOf = useNameOf();
  // Compared with false on purpose: with no member, or isEmployee undefined, the person gets the
  // narrower view.
  const leads = useCurrentMember()?.isEmployee === false;
  const { announcement, messages, read } = useAnnouncement(announcementId);
  const pollMessage = messages?.find(({ type }) => type === ChatMessageType.POLL);
  // Called before the early return below, as hooks must run on every render; until the messages
  // are there its second argument is undefined.
  const poll = useAnnouncementPoll(announcementId, pollMessage?._id);

  // Both parts are needed from here on. An error without data ends here, while one beside loaded
  // data appears as a notice at the foot.
  if (!announcement || !messages)
    return (
      <Screen>
        <NotLoaded {...read} leadsBack />
      </Screen>
    );

  const { createdByMember, createdAtDateTime, customName } = announcement;
  // An empty customName falls through to nameOf as well, which ?? would not do.
  const title = customName || nameOf(announcement);
  const { members = [], memberCount = 0 } = announcement;
  const { showAnswers, showAnswerMembers } = pollMessage?.poll ?? {};
  // Without a poll both flags are undefined, so an employee gets false for both and does not see
  // the readers' button, while someone who leads gets true for both.
  const canSeeAnswers = leads || !!showAnswers;
  const canSeeMembers = leads || !!showAnswerMembers;
  const text = messages.find(({ type }) => type === ChatMessageType.ANNOUNCEMENT)?.message;
  // A message needs a name and a path to become a tile.
  const attachments = messages.filter(
    ({ attachmentName, attachmentPath }) => attachmentName && attachmentPath,
  );
  // Takes in texts of the remaining types, so a poll message or an attachment that has a text
  // shows it here as well.
  const otherTexts = messages.filter(
    ({ type, message }) => type !== ChatMessageType.ANNOUNCEMENT && message,
  );
  // One notice for two sources: the announcement's error goes first, and the poll's shows when
  // there is no other.
  const error = read.error ?? poll.read.error;
  const refresh = async () => {
    // Both are fetched at the same time, and the refresh ends when the slower one is done.
    await Promise.all([read.refresh(), poll.read.refresh()]);
  };
  // The results are keyed by member for the list screen; of several results with the same memberId
  // the last one stays.
  const showAnswerers = (answerers: typeof members) =>
    navigation.navigate(AnnouncementRoute.ListPoll, {
      members: answerers,
      announcementPollResultMap: Object.fromEntries(
        poll.results.map((result) => [result.memberId, result]),
      ),
    });
  // The title is repeated as a heading from 25 characters on; one of 24 stands in the bar alone.
  // Answerers can be pressed only if both the answers and the members may be seen.
  return (
    <Screen>
      <NavigationOptions navigationOptions={{ title }} />
      <RefreshScrollView onRefresh={refresh}>
        <View style={styles.content}>
          {title.length > FITS_THE_BAR && <Heading size={20}>{title}</Heading>}
          <View style={styles.author}>
            <MemberAvatar member={createdByMember} size={30} />
            <View style={styles.name}>
              <Text weight="medium">{createdByMember?.fullName}</Text>
              <Text size={12} color={theme.colors.grey[700]}>
                {formatDate(createdAtDateTime, dateFormats.full)}
              </Text>
            </View>
          </View>
          {!!text && <LinkifiedText style={styles.text}>{text}</LinkifiedText>}
          {attachments.length > 0 && <AnnouncementAttachments attachments={attachments} />}
          {pollMessage && (
            <AnnouncementPollView
              message={pollMessage}
              results={poll.results}
              members={members}
              onAnswerSelected={(answerId) => void poll.answerPoll(answerId)}
              sendingId={poll.sendingId}
              canSeeAnswers={canSeeAnswers}
              onPressMembers={canSeeAnswers && canSeeMembers ? showAnswerers : undefined}
            />
          )}
          {otherTexts.map(({ _id, message }) => (
            <LinkifiedText key={_id} style={styles.text}>
              {message}
            </LinkifiedText>
          ))}
          {canSeeMembers && (
            <ViewedByButton
              members={members}
              memberCount={memberCount}
              onPress={() => navigation.navigate(AnnouncementRoute.ListMembers, { members })}
            />
          )}
        </View>
      </RefreshScrollView>
      {error && <StaleNotice error={error} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // What lies over the foot covers nothing once it is scrolled to its end.
  content: { gap: 16, padding: 16, paddingBottom: 60 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  text: { fontSize: 16, lineHeight: 24 },
});
