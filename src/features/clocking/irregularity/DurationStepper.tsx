import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DurationTile } from '@/ui/controls/DurationTile';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { stepMinutes } from './stepMinutes';

const { grey, primary } = theme.colors;

interface Props {
  minutes: number;
  onChange: (change: (minutes: number) => number) => void;
}

/** A duration to be counted up and down, or picked. */
export function DurationStepper({ minutes, onChange }: Props) {
  const { t } = useTranslation();
  const step = (direction: 1 | -1) => (isHeld: boolean) =>
    onChange((now) => stepMinutes(now, direction, isHeld));
  return (
    <View style={styles.row}>
      <StepButton
        icon="material-community/minus-circle-outline"
        label={t('shared:actions.remove')}
        disabled={minutes === 0}
        onStep={step(-1)}
      />
      <DurationTile
        title={t('fields.duration')}
        minutes={minutes}
        onChange={(picked) => onChange(() => picked)}
      />
      <StepButton
        icon="material-community/plus-circle-outline"
        label={t('shared:actions.add')}
        onStep={step(1)}
      />
    </View>
  );
}

const REPEAT = 300;

interface StepProps {
  icon: string;
  label: string;
  disabled?: boolean;
  onStep: (isHeld: boolean) => void;
}

/** Counts as soon as it is touched, and goes on while it is held. */
function StepButton({ icon, label, disabled, onStep }: StepProps) {
  const repeat = useRef<ReturnType<typeof setInterval>>(undefined);
  const isCounted = useRef(false);
  useEffect(() => () => clearInterval(repeat.current), []);
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPressIn={() => {
        isCounted.current = true;
        onStep(false);
      }}
      // Screen readers press without touching. In browsers, a quick tap touches only what listens to presses.
      onPress={() => {
        if (!isCounted.current) onStep(false);
        isCounted.current = false;
      }}
      onLongPress={() => {
        isCounted.current = false;
        // Nothing tells of the end of a press on a button that cannot be pressed any more.
        if (!disabled) repeat.current = setInterval(onStep, REPEAT, true);
      }}
      onPressOut={() => clearInterval(repeat.current)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={35} color={disabled ? grey[300] : primary[500]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
