import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEventDisplayTexts } from '@/features/shifts/texts/useEventDisplayTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type {
  DashboardEventRecurringNavigatorRoute,
  DashboardEventRecurringParams,
} from '@/routes/home';
import type { ScreenProps } from '@/routes/main';
import { DayTile } from '@/ui/controls/DayTile';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { Icon } from '@/ui/Icon';
import { lighten } from '@/ui/lighten';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { getRenewal } from './getRenewal';
import { RecurringShiftText } from './RecurringShiftText';
import { useRenewal } from './useEventExpire';

const { grey } = theme.colors;
const BLACK = '#000000';

/** Asks until when a series is to go on. */
export function RenewRecurringShiftScreen({
  route: {
    params: { event },
  },
}: ScreenProps<DashboardEventRecurringParams, DashboardEventRecurringNavigatorRoute.Detail>) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const texts = useEventDisplayTexts(event);
  const [{ earliest, proposed }] = useState(() => getRenewal(event));
  const [until, setUntil] = useState(proposed);
  const { isRunning, renewEventExpire } = useRenewal(useCloseSaved(), useCloseScreen());

  const { member, skill, startsAtDateTime } = event;
  const color = skill?.getColorToHex() ?? BLACK;
  return (
    <Screen scroll isBusy={isRunning} style={styles.screen}>
      <HeaderCheck
        label={t('dashboard:renewList.renew')}
        loading={isRunning}
        onPress={() => void renewEventExpire(event, until)}
      />
      {member && (
        <View style={styles.member}>
          <MemberAvatar member={member} size={64} />
          <Text size={16}>
            {member.fName} <Text weight="bold">{member.lName}</Text>
          </Text>
        </View>
      )}
      <View style={styles.card}>
        <View style={[styles.block, { borderColor: color, backgroundColor: lighten(color, 0.4) }]}>
          <Icon name="material/repeat" size={24} color={color} />
        </View>
        <View style={styles.texts}>
          <Text weight="bold">{texts.getHours(false, false)}</Text>
          <Text>{formatDate(startsAtDateTime, dateFormats.mediumWithWeekday)}</Text>
          <RecurringShiftText event={event} />
        </View>
      </View>
      {/* Alone in the screen it would take all the room below. */}
      <View>
        <DayTile
          hasArrow
          title={t('dashboard:renewList.renewUntil')}
          day={until}
          format={dateFormats.mediumWithWeekday}
          earliest={earliest}
          onPick={(day) => setUntil(until.set(day))}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 20, padding: 16 },
  member: { alignItems: 'center', gap: 8 },
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  block: { width: 56, alignItems: 'center', justifyContent: 'center', borderEndWidth: 4 },
  texts: { flex: 1, gap: 4, padding: 12 },
});
