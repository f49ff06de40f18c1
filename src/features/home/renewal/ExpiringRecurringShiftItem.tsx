import { StyleSheet, View } from 'react-native';
import { EventStatus } from '@/features/shifts/card/EventStatus';
import { useEventDisplayTexts } from '@/features/shifts/texts/useEventDisplayTexts';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { Button } from '@/ui/Button';
import { ButtonRow } from '@/ui/ButtonRow';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { RecurringShiftText } from './RecurringShiftText';

const { black, grey, highlight, white } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
  isBusy: boolean;
  onPressRemove: () => void;
  onPressRenew: () => void;
}

/** A series that ends soon, with what can become of it. */
export function ExpiringRecurringShiftItem({ event, isBusy, onPressRemove, onPressRenew }: Props) {
  const { t } = useTranslation();
  const texts = useEventDisplayTexts(event);
  const { member, skill, uiProperties } = event;
  const hours = texts.getHours(false, false);
  const subject = member ? `${member.fullName}, ${hours}` : hours;
  return (
    <View style={styles.row}>
      <View style={[styles.bar, { backgroundColor: skill?.getColorToHex() ?? black }]} />
      <MemberAvatar member={member} size={40} />
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={1}>
          {hours}
        </Text>
        {member && <Text>{member.fullName}</Text>}
        <RecurringShiftText event={event} />
        {uiProperties && <EventStatus uiProperties={uiProperties} texts={texts} ground={white} />}
        <ButtonRow style={styles.buttons}>
          <Button
            label={`${t('dashboard:renewList.dismiss')}: ${subject}`}
            variant="outlined"
            fullWidth={false}
            icon="material-community/close"
            iconStyle={{ color: highlight.high }}
            disabled={isBusy}
            onPress={onPressRemove}
          >
            {t('dashboard:renewList.dismiss')}
          </Button>
          <Button
            label={`${t('dashboard:renewList.renew')}: ${subject}`}
            variant="outlined"
            fullWidth={false}
            icon="material-community/check"
            iconStyle={{ color: highlight.good }}
            disabled={isBusy}
            onPress={onPressRenew}
          >
            {t('dashboard:renewList.renew')}
          </Button>
        </ButtonRow>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  bar: { width: 7, borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  buttons: { flexWrap: 'wrap', marginTop: 8 },
});
