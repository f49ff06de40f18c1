import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type Direction, type Limits, stepNumber } from './stepNumber';

interface Props extends Limits {
  value: number;
  disabled: boolean;
  onValueChanged: (value: number) => void;
}

/** A number between two buttons, which go on by themselves while they are held. */
export function NumberStepper({ value, disabled, onValueChanged, ...limits }: Props) {
  const { t, i18n } = useTranslation();
  const [held, setHeld] = useState<Direction>();
  const step = useEffectEvent((direction: Direction) =>
    onValueChanged(stepNumber(value, direction, true, limits)),
  );
  useEffect(() => {
    if (!held) return undefined;
    const timer = setInterval(() => step(held), 300);
    return () => clearInterval(timer);
  }, [held]);

  const button = (direction: Direction, icon: string, label: string, limit: number) => (
    <IconButton
      icon={icon}
      label={label}
      size={32}
      color={theme.colors.primary[500]}
      // A button that is held hears of its release only while it can be pressed.
      disabled={disabled || (value === limit && held !== direction)}
      onPress={() => onValueChanged(stepNumber(value, direction, false, limits))}
      onLongPress={() => setHeld(direction)}
      onPressOut={() => setHeld(undefined)}
    />
  );
  return (
    <View style={styles.row}>
      {button(
        'down',
        'material-community/minus-circle-outline',
        t('shared:actions.remove'),
        limits.minValue,
      )}
      <Text size={20} aria-live="polite" style={styles.value}>
        {i18n.writeNumber(value)}
      </Text>
      {button(
        'up',
        'material-community/plus-circle-outline',
        t('shared:actions.add'),
        limits.maxValue,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  value: { minWidth: 72, textAlign: 'center' },
});
