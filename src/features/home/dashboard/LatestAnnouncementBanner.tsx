/*
 * Shows the latest announcement as a row with avatar, text and date, which opens its detail when
 * pressed. The dashboard first draws the waiting place and swaps it for the banner once the
 * figures are known. Both share the `bar` style, so the swap hardly moves what stands below.
 * Without an announcement the banner is collapsed and has no content.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Json } from '@/http/Json';
import type { ChatRoom } from '@/model/scheduling/chat/ChatRoom';
import { readInstant } from '@/model/time/instants';
import { MainNavigatorRoute } from '@/routes/main';
import { AnnouncementRoute } from '@/routes/messaging';
import { Spinner } from '@/ui/display/Spinner';
import { Icon } from '@/ui/Icon';
import { previewOf } from '@/ui/display/previewOf';
import { Collapsible } from '@/ui/layout/Collapsible';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, highlight, white } = theme.colors;

/**
 * The fields as they come over the wire, limited to what the row draws, so the figures need not
 * carry a whole chat room.
 */
export type Announcement = Pick<
  Json<ChatRoom>,
  '_id' | 'customName' | 'lastMessage' | 'createdAt' | 'avatarMember'
>;

/** What the company last told everybody. */
export const LatestAnnouncementBanner = ({ announcement }: { announcement?: Announcement }) => (
  <Collapsible in={!!announcement}>
    {announcement && <Banner announcement={announcement} />}
  </Collapsible>
);

/** Stands there until it is known whether there is one. */
export const AnnouncementPlace = () => (
  <View style={[styles.bar, styles.waiting]}>
    <Spinner color={grey[400]} />
  </View>
);

/**
 * Kept apart from the exported component so that it can rely on an announcement being there: the
 * hooks and the date run only then.
 */
function Banner({ announcement }: { announcement: Announcement }) {
  const { i18n } = useTranslation();
  const { navigate } = useNavigation();
  const { _id: announcementId, customName, lastMessage, createdAt, avatarMember } = announcement;
  // The locale decides the name of the month below. In English the 7th of March becomes "Mar"
  // above "07".
  const date = readInstant(createdAt ?? 0).setLocale(i18n.language);
  // Names the navigator and the screen within it, so the press lands on this announcement; the
  // tile on the employee's dashboard goes to the same route without a screen. The row is disabled
  // without an id, so the detail is not opened with an undefined one.
  const open = () =>
    navigate(MainNavigatorRoute.Announcement, {
      screen: AnnouncementRoute.Detail,
      params: { announcementId },
    });
  return (
    <Pressable
      role="button"
      disabled={!announcementId}
      onPress={open}
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
    >
      <View>
        <MemberAvatar member={avatarMember} size={44} />
        <View style={styles.badge}>
          <Icon name="custom/campaign" size={12} color={white} />
        </View>
      </View>
      <View style={styles.texts}>
        <Text weight="bold">{customName}</Text>
        <Text numberOfLines={2} color={grey[700]}>
          {previewOf(lastMessage?.message ?? '')}
        </Text>
      </View>
      <View style={styles.date}>
        <Text size={12} color={grey[700]}>
          {date.toFormat('MMM')}
        </Text>
        <Text weight="bold">{date.toFormat('dd')}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Of the minimum height of 80, the padding takes 24 and leaves 56, enough for the avatar of 44.
 * The badge is placed with `end`, not `right`, so it changes sides with the writing direction.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // Two lines of the message fit in, so that each has the same height.
    minHeight: 80,
    padding: 12,
    borderRadius: 8,
    backgroundColor: white,
    ...theme.shadows.card,
  },
  waiting: { justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  badge: {
    position: 'absolute',
    top: -2,
    end: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: highlight.neutral,
  },
  texts: { flex: 1, gap: 2 },
  date: { alignItems: 'center' },
});
