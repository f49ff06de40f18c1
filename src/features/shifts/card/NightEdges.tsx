import { StyleSheet, View } from 'react-native';
import { ScheduleShiftOverTwoDaysDisplay } from '@/model/scheduling/event/ScheduleShiftOverTwoDaysDisplay';
import { Path, Svg } from '@/platform/svg';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';

const WIDTH = 15;
/** More than the tallest card has room for; the strip cuts off the rest. */
const COUNT = 60;

const repeat = (triangle: string) =>
  Array.from({ length: COUNT }, (_, i) => `M0 ${i * WIDTH}${triangle}`).join('');
const pointingRight = repeat('l11 7.5-11 7.5z');
const pointingLeft = repeat('m15 0v15l-11-7.5z');

interface Props {
  color: string;
  startsBefore: boolean;
  endsAfter: boolean;
}

/** Show on a card that the shift comes from the day before, or goes on the day after. */
export function NightEdges({ color, startsBefore, endsAfter }: Props) {
  const isOnBothDays = useWorkspaceContext(
    ({ scheduleView }) =>
      scheduleView.settings.nightShiftsDisplayedOn === ScheduleShiftOverTwoDaysDisplay.BOTH,
  );
  if (!isOnBothDays) return null;
  return (
    <>
      {startsBefore && <PreviousDayEdge color={color} />}
      {endsAfter && <NextDayEdge color={color} />}
    </>
  );
}

const PreviousDayEdge = ({ color }: { color: string }) => (
  <View style={[styles.strip, styles.left]}>
    <Triangles path={pointingRight} color={color} />
  </View>
);

const NextDayEdge = ({ color }: { color: string }) => (
  <View style={[styles.strip, styles.right]}>
    <Triangles path={pointingLeft} color={color} />
  </View>
);

const Triangles = ({ path, color }: { path: string; color: string }) => (
  <Svg width={WIDTH} height={WIDTH * COUNT}>
    <Path d={path} fill={color} />
  </Svg>
);

// Three pixels outside the card, whose border is one.
const OUTSIDE = -4;

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: WIDTH,
    overflow: 'hidden',
    borderRadius: 8,
    pointerEvents: 'none',
  },
  left: { left: OUTSIDE },
  right: { right: OUTSIDE },
});
