import type { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { makeLegible, mixColors } from '@/model/organisation/colors';
import { remember } from '@/model/remember';
import { EventBorder } from '@/model/scheduling/event/EventUiProperties';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useEventDisplayTexts } from '../texts/useEventDisplayTexts';
import { EventAvatar } from './EventAvatar';
import { EventSigns } from './EventSigns';
import { EventStatus } from './EventStatus';
import { NightEdges } from './NightEdges';

const { black, grey, white } = theme.colors;

const tint = remember((color: string) => mixColors(color, white, 85));

const colorOf = ({ skill }: ScheduleEventWithRelations) => skill?.getColorToHex() ?? black;

/** The colour that a card's texts stand on. */
export const groundOf = (event: ScheduleEventWithRelations): string =>
  event.isDraft ? white : tint(colorOf(event));

export interface EventCardProps {
  event: ScheduleEventWithRelations;
  /** The day under which the card is listed: a shift over midnight shows where the rest of it lies. */
  date?: DateTime;
  showAvatar?: boolean;
  showName?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Without it the card leaves all touches to what it stands in. */
  onPress?: (event: ScheduleEventWithRelations) => void;
  onLongPress?: (event: ScheduleEventWithRelations) => void;
}

interface Props extends EventCardProps {
  showDate?: boolean;
  showDuration?: boolean;
  showSubLocation?: boolean;
  showStatus?: boolean;
  isVeiled: boolean;
  /** Below the status. */
  marks?: ReactNode;
  /** At the end of the row. */
  rightContent?: ReactNode;
  /** Below the row, and not under the veil. */
  children?: ReactNode;
}

/** What the cards of shifts have in common. */
export function EventCardBase({
  event,
  date,
  showAvatar,
  showName,
  showDate,
  showDuration,
  showSubLocation,
  showStatus = true,
  isVeiled,
  marks,
  rightContent,
  children,
  style,
  onPress,
  onLongPress,
}: Props) {
  const texts = useEventDisplayTexts(event);
  const settings = useWorkspaceContext(({ dashboardView }) => dashboardView.settings);
  const { member, uiProperties } = event;
  const color = colorOf(event);
  const ground = groundOf(event);
  const faint = makeLegible(grey[700], ground);
  const startsBefore = !texts.startsOn(date);
  const endsAfter = !texts.endsOn(date);
  const hours = texts.getHours(startsBefore, endsAfter);
  const place = texts.getPlace(settings.showTeam, showSubLocation || settings.showSublocation);
  const hasStatus = showStatus && !!uiProperties && !!(texts.status || texts.marketStatus);

  const content = (
    <>
      {showAvatar && <EventAvatar event={event} />}
      <View style={[styles.bar, { backgroundColor: color }]} />
      <View style={[styles.texts, !hasStatus && styles.centred]}>
        {showDate && <Text weight="bold">{texts.date}</Text>}
        <View style={styles.hours}>
          <Text weight="semiBold">{showDuration ? `${hours} ${texts.duration}` : hours}</Text>
          <EventSigns event={event} texts={texts} color={faint} />
        </View>
        {showName && member && <Text weight="bold">{member.fullName}</Text>}
        {!!place && (
          <Text size={13} color={faint} numberOfLines={3}>
            {place}
          </Text>
        )}
        {hasStatus && <EventStatus {...{ uiProperties, texts, ground }} />}
        {marks}
      </View>
      {rightContent}
    </>
  );
  return (
    <View
      style={[
        styles.card,
        {
          borderColor: color,
          borderStyle: uiProperties?.border === EventBorder.DASHED ? 'dashed' : 'solid',
          backgroundColor: ground,
        },
        style,
      ]}
    >
      {(startsBefore || endsAfter) && <NightEdges {...{ color, startsBefore, endsAfter }} />}
      {onPress ? (
        <Pressable
          role="button"
          onPress={() => onPress(event)}
          onLongPress={onLongPress && (() => onLongPress(event))}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {isVeiled && <View style={styles.veil} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  pressed: { opacity: 0.5 },
  bar: { alignSelf: 'stretch', width: 7, borderRadius: 4 },
  texts: { flex: 1, alignSelf: 'stretch', gap: 2 },
  centred: { justifyContent: 'center' },
  hours: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    pointerEvents: 'none',
  },
});
