/*
 * Draws a small round badge for an icon in one of two ways: as a white glyph on a coloured disc or
 * as a coloured sign on a white one. `drawColoured` is asked first, and `glyphs` serves the icons
 * that it returns nothing for. The disc is positioned absolutely inside whatever holds it.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { numberToHexColor } from '@/model/organisation/colors';
import { EventIcon, EventIconEffect } from '@/model/scheduling/event/EventUiProperties';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { PulsingView } from './PulsingView';

const { highlight, white } = theme.colors;

const SIZE = 18;

/** Drawn in white on a disc in the badge's colour. */
const glyphs: Partial<Record<EventIcon, string>> = {
  [EventIcon.CLOCK]: 'material/timer',
  [EventIcon.BREAK]: 'material/restaurant',
  [EventIcon.MANUAL_ENTRY]: 'material/pending-actions',
  [EventIcon.DRAFT]: 'material-community/file-document-outline',
  [EventIcon.ON_CALL]: 'material-community/phone-outline',
  [EventIcon.PAID_BREAK]: 'custom/free-breakfast',
  [EventIcon.LOCATION]: 'material-community/map-marker-off-outline',
  [EventIcon.AUTO_PUNCH_OUT]: 'material-community/timer-off-outline',
};

/** The others bring the colour themselves, on a white disc. */
function drawColoured(icon: EventIcon, color: string) {
  if (icon === EventIcon.DOT) return <View style={[styles.dot, { backgroundColor: color }]} />;
  if (icon === EventIcon.HAND)
    return <Icon name="custom/raised-hand-circle" size={16} color={color} />;
  // This sign has a fixed colour and ignores the one passed in.
  if (icon === EventIcon.CANCELLED)
    return <Icon name="material-community/close-circle" size={SIZE} color={highlight.high} />;
  return undefined;
}

interface Props {
  icon?: EventIcon;
  /** 0xRRGGBB */
  color?: number;
  /**
   * `Pulsating` makes the badge pulse; any other value leaves it still.
   */
  effect?: EventIconEffect;
  /** The corner that it takes. */
  style: ViewStyle;
}

export function EventBadge({ icon, color, effect, style }: Props) {
  if (!icon) return null;
  // 0 counts as no colour, just like undefined, so it gives a transparent disc and not a black
  // one.
  const paint = color ? numberToHexColor(color) : 'transparent';
  const coloured = drawColoured(icon, paint);
  // An icon that is in neither set gets its disc with nothing on it.
  const glyph = glyphs[icon];
  // The caller's style comes last and so wins over that of the disc.
  return (
    <View style={[styles.disc, { backgroundColor: coloured ? white : paint }, style]}>
      <PulsingView shouldPulse={effect === EventIconEffect.Pulsating}>
        {coloured ?? (glyph && <Icon name={glyph} size={12} color={white} />)}
      </PulsingView>
    </View>
  );
}

/**
 * Half the size as radius makes the disc a circle: 9 for 18.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
