import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { WeekDayAvailabilityDay } from '@/model/scheduling/availability/WeekDayAvailability';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { formatFrame } from './availabilityTexts';

const { grey, primary } = theme.colors;

interface Props {
  dayAvailability: WeekDayAvailabilityDay;
}

/** When somebody can work on one day of the week; a heart stands after the hours that are liked best. */
export function DayAvailabilityLabel({ dayAvailability }: Props) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  const { isOn, allDayTimeFrame, timeFrames } = dayAvailability;
  const frames = allDayTimeFrame ? [allDayTimeFrame] : timeFrames;
  const hasPreferred = frames.some(({ preferred }) => preferred);
  return (
    <View testID="day-availability-label" style={styles.frames}>
      {isOn ? (
        frames.map((frame) => (
          <View key={frame.startInMin} style={styles.frame}>
            <Text>{formatFrame(frame, formatTime)}</Text>
            {/* The hours stand below each other, with a heart or without. */}
            {hasPreferred && (
              <View style={styles.heart}>
                {frame.preferred && (
                  <Icon inText name="material-community/heart" size={12} color={primary[400]} />
                )}
              </View>
            )}
          </View>
        ))
      ) : (
        <Text color={grey[700]}>{t('availability:unavailable')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frames: { alignItems: 'flex-end', gap: 2 },
  frame: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  heart: { width: 12 },
});
