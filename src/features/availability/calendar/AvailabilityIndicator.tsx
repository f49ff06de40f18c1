import { StyleSheet, View } from 'react-native';
import type { Json } from '@/http/Json';
import type { ScheduleAvailabilityTimeFrame } from '@/model/scheduling/availability/scheduleAvailability';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { FadeIn } from './FadeIn';
import { Hatching } from './Hatching';
import { useAvailabilityTimeFrameData } from './useAvailabilityTimeFrameData';

const { grey, primary, white } = theme.colors;

type Frame = Json<ScheduleAvailabilityTimeFrame>;

interface Props {
  /** The frames of one day; of two that overlap the later one counts. */
  availabilities: readonly Frame[];
}

/** A day as a bar from midnight to midnight: hatched when somebody cannot work, with a heart when they like to. */
export const AvailabilityIndicator = ({ availabilities }: Props) => (
  <FadeIn style={styles.track}>
    {availabilities.map((frame, place) => (
      <Block key={place} frame={frame} />
    ))}
  </FadeIn>
);

function Block({ frame }: { frame: Frame }) {
  const { left, size } = useAvailabilityTimeFrameData(frame).position;
  const isPreferred = frame.available && frame.preferred;
  return (
    <View
      style={[
        styles.block,
        isPreferred && styles.preferred,
        { left: `${left}%`, width: `${size}%` },
      ]}
    >
      {!frame.available && <Hatching />}
      {isPreferred && <IconHeart />}
    </View>
  );
}

const IconHeart = () => <Icon name="material-community/heart" size={9} color={primary[500]} />;

const styles = StyleSheet.create({
  track: {
    overflow: 'hidden',
    alignSelf: 'stretch',
    height: 9,
    marginHorizontal: 3,
    marginVertical: 2,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: grey[500],
    backgroundColor: white,
  },
  block: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  },
  preferred: { backgroundColor: primary[100] },
});
