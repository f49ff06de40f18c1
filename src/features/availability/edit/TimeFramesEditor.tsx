import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import { TimeFrame } from '@/model/time/TimeFrame';
import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';
import { pressByKey } from '@/platform/pressByKey';
import { RadioOption } from '@/ui/controls/RadioOption';
import { TimeTile } from '@/ui/controls/TimeTile';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { TileRow } from '@/ui/layout/TileRow';
import { LiveText } from '@/ui/LiveText';
import { theme } from '@/ui/theme';
import { proposeSecondFrame } from './proposeSecondFrame';

const { grey, primary } = theme.colors;

export interface PickedFrames {
  isAllDay: boolean;
  frames: readonly TimeFrame[];
}

export const pickFrames = (frames: readonly TimeFrame[]): PickedFrames => {
  const allDay = frames.find(({ isAllDay }) => isAllDay);
  return allDay ? { isAllDay: true, frames: [allDay] } : { isAllDay: false, frames };
};

interface Props {
  picked: PickedFrames;
  /** What stands there when the whole day is no longer taken. */
  usualFrame: TimeFrame;
  /** A day can have two times, and each can be marked as liked best. */
  isDetailed?: boolean;
  error?: string;
  onChange: (picked: PickedFrames) => void;
}

const changeFrame = (frame: TimeFrame, change: Partial<TimeFrame>): TimeFrame =>
  Object.assign(new TimeFrame(frame.startInMin, frame.endInMin), {
    preferred: frame.preferred,
    ...change,
  });

/** The whole day, or from when to when. */
export function TimeFramesEditor({ picked, usualFrame, isDetailed, error, onChange }: Props) {
  const { t } = useTranslation();
  const { isAllDay, frames } = picked;
  const change = (place: number, next: Partial<TimeFrame>) =>
    onChange({
      isAllDay,
      frames: frames.map((frame, index) => (index === place ? changeFrame(frame, next) : frame)),
    });
  const heartOf = (frame: TimeFrame, place: number) =>
    isDetailed && (
      <Heart
        isOn={frame.preferred}
        onToggle={() => change(place, { preferred: !frame.preferred })}
      />
    );
  return (
    <View style={styles.editor}>
      <View style={styles.row}>
        <View style={styles.option}>
          <RadioOption
            value
            checked={isAllDay}
            onPress={() => !isAllDay && onChange({ isAllDay: true, frames: [new TimeFrame()] })}
          >
            {t('availability:allDay')}
          </RadioOption>
        </View>
        {isAllDay && frames[0] && heartOf(frames[0], 0)}
      </View>
      <View style={styles.row}>
        <View style={styles.option}>
          <RadioOption
            value={false}
            checked={!isAllDay}
            onPress={() => onChange({ isAllDay: false, frames: [usualFrame] })}
          >
            {t('availability:timeFrame')}
          </RadioOption>
        </View>
        {isDetailed && !isAllDay && frames.length < 2 && (
          <IconButton
            icon="material-community/plus"
            label={t('availability:addTimeframe')}
            color={primary[500]}
            onPress={() => {
              const [first] = frames;
              const added = first ? proposeSecondFrame(first, usualFrame) : usualFrame;
              onChange({ isAllDay, frames: [...frames, added] });
            }}
          />
        )}
      </View>
      {!isAllDay &&
        frames.map((frame, place) => (
          <View key={place} style={styles.row}>
            <TileRow>
              <TimeTile
                title={toCapFirstLetter(t('availability:fromTime'))}
                time={frame.startDateTime}
                onPick={(startInMin) => change(place, { startInMin })}
              />
              <TimeTile
                title={toCapFirstLetter(t('availability:toTime'))}
                time={frame.endDateTime}
                // A day ends with the midnight after it.
                onPick={(minutes) =>
                  change(place, { endInMin: minutes || NUMBER_OF_MINUTES_PER_DAY })
                }
              />
            </TileRow>
            {frames.length > 1 &&
              (place > 0 ? (
                <IconButton
                  icon="material-community/close"
                  label={t('shared:actions.remove')}
                  onPress={() =>
                    onChange({ isAllDay, frames: frames.filter((_, index) => index !== place) })
                  }
                />
              ) : (
                <View style={styles.gap} />
              ))}
            {heartOf(frame, place)}
          </View>
        ))}
      {!!error && (
        <AlertBanner severity="error" variant="outlined">
          <LiveText role="alert">{error}</LiveText>
        </AlertBanner>
      )}
    </View>
  );
}

/** Marks when somebody likes to work best. */
function Heart({ isOn, onToggle }: { isOn: boolean; onToggle: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      aria-label={t('members:preferences')}
      onPress={onToggle}
      style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
      {...pressByKey(' ', onToggle)}
    >
      <Icon
        name={isOn ? 'material-community/heart' : 'material-community/heart-outline'}
        size={24}
        color={isOn ? primary[400] : grey[700]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  option: { flex: 1 },
  gap: { width: 44 },
  heart: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
