import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { toCapFirstLetter } from '@/model/formatting/toCapFirstLetter';
import type { WeekDayAvailabilityDay } from '@/model/scheduling/availability/WeekDayAvailability';
import type { TimeFrame } from '@/model/time/TimeFrame';
import { SUNDAY_FIRST_WEEK_DAYS_LIST, getWeekDayNames } from '@/model/time/weekdays';
import { pressByKey } from '@/platform/pressByKey';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { PickerActions } from '@/ui/selection/PickerActions';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { changeDay } from './editWeeks';
import { judgeFrames } from './judgeFrames';
import { pickFrames, TimeFramesEditor } from './TimeFramesEditor';

const { grey, primary, white } = theme.colors;

interface Props {
  dayAvailability: WeekDayAvailabilityDay;
  usualFrame: TimeFrame;
  /** Receives the day, and those that are to be like it. */
  onSave: (days: WeekDayAvailabilityDay[]) => void;
  onClose: () => void;
}

/** When somebody can work on one day of the week, and on which others it is the same. */
export function DayAvailabilityBottomSheet({ visible, ...form }: Props & { visible: boolean }) {
  const { t, i18n } = useTranslation();
  const day = getWeekDayNames('long', i18n.language)[form.dayAvailability.day];
  return (
    <BottomSheet
      visible={visible}
      title={t('availability:bottomSheets.dayAvailability.availableEvery', { day })}
      onDismiss={form.onClose}
    >
      <Editing {...form} />
    </BottomSheet>
  );
}

function Editing({ dayAvailability, usualFrame, onSave, onClose }: Props) {
  const { t } = useTranslation();
  const { day, timeFrames } = dayAvailability;
  const [picked, setPicked] = useState(() => pickFrames(timeFrames));
  const [alike, setAlike] = useState<readonly number[]>([]);
  const fault = judgeFrames(picked.frames);
  return (
    <>
      <TimeFramesEditor
        isDetailed
        picked={picked}
        usualFrame={usualFrame}
        error={fault && t(`availability:manage.errors.${fault}`)}
        onChange={setPicked}
      />
      <View style={styles.others}>
        <Text>{`${t('availability:bottomSheets.dayAvailability.applyToAllDays')} :`}</Text>
        <WeekdayChips
          fixed={day}
          chosen={alike}
          onToggle={(other) =>
            setAlike(
              alike.includes(other) ? alike.filter((one) => one !== other) : [...alike, other],
            )
          }
        />
      </View>
      <PickerActions
        label={t('save')}
        disabled={!!fault}
        onCancel={onClose}
        onSelect={() =>
          onSave(
            [day, ...alike].map((weekday) =>
              changeDay({ day: weekday, isOn: true, timeFrames: [...picked.frames] }),
            ),
          )
        }
      />
    </>
  );
}

interface ChipsProps {
  /** It is always chosen. */
  fixed: number;
  chosen: readonly number[];
  onToggle: (day: number) => void;
}

function WeekdayChips({ fixed, chosen, onToggle }: ChipsProps) {
  const { i18n } = useTranslation();
  const days = useCurrentGroup()?.weekDaysList ?? SUNDAY_FIRST_WEEK_DAYS_LIST;
  const [letters, names] = (['narrow', 'long'] as const).map((style) =>
    getWeekDayNames(style, i18n.language),
  );
  return (
    <View style={styles.chips}>
      {days.map((day) => {
        const isChosen = day === fixed || chosen.includes(day);
        const toggle = () => onToggle(day);
        return (
          <Pressable
            key={day}
            role="checkbox"
            aria-checked={isChosen}
            aria-label={toCapFirstLetter(names?.[day] ?? '')}
            disabled={day === fixed}
            onPress={toggle}
            style={({ pressed }) => [
              styles.chip,
              isChosen && styles.chosen,
              pressed && styles.pressed,
            ]}
            {...pressByKey(' ', day === fixed ? undefined : toggle)}
          >
            <Text
              weight="medium"
              color={isChosen ? white : grey[900]}
              // The circles have room for no larger letters.
              maxFontSizeMultiplier={1.5}
            >
              {letters?.[day]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  others: {
    gap: 8,
    marginTop: 16,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: grey[200],
  },
  chips: { flexDirection: 'row', justifyContent: 'space-between' },
  chip: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: grey[200],
  },
  chosen: { backgroundColor: primary[500] },
  pressed: { opacity: 0.7 },
});
