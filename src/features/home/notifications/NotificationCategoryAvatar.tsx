import { StyleSheet, View } from 'react-native';
import type { NotificationCategory } from '@/model/organisation/Notification';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

const { grey, highlight, primary, secondary, secondaryAccent, white } = theme.colors;

type Look = [icon: string, color: string];

const general: Look = ['material-community/bell', primary[400]];

const looks: Record<NotificationCategory, Look> = {
  ANNOUNCEMENT: ['custom/campaign', highlight.neutral],
  APPLICATIONS: ['material-community/calendar-text-outline', grey[800]],
  AVAILABILITY: ['material-community/calendar-check-outline', highlight.medium],
  BUDGET: general,
  CHAT: ['custom/message', grey[600]],
  EVENTS: ['custom/calendar', primary[400]],
  FORM: general,
  GROUP_MODULE: general,
  INVITATIONS: ['material-community/calendar-outline', secondary[400]],
  LEAVE_REQUESTS: ['material-community/umbrella-beach-outline', secondary[400]],
  PROFILES: ['material-community/account-circle-outline', '#ff4081'],
  PUNCH: ['material-community/timer-outline', secondaryAccent[400]],
  REMINDERS: ['custom/notification', primary[400]],
  REPLACEMENTS_SWAPS: ['material-community/swap-horizontal-circle-outline', highlight.medium],
  SETTINGS: ['material-community/cog', grey[600]],
  STANDBY: ['material-community/phone', highlight.medium],
  TIMESHEETS: ['material-community/calendar-blank-outline', secondaryAccent[400]],
};

interface Props {
  category?: NotificationCategory;
  size: number;
}

export function NotificationCategoryAvatar({ category, size }: Props) {
  // A newer service may know more families than this app.
  const [icon, backgroundColor] = (category && looks[category]) ?? general;
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  return (
    <View style={[styles.circle, circle]}>
      <Icon name={icon} size={size / 2} color={white} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
