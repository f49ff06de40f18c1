/*
 * Shows the steps as a row of numbered tabs and reports which one is pressed. It does not hold the
 * selection: the parent passes selectedStep and decides in onSelectStep whether to change it.
 * Steps count from 0 in the props and from 1 on the discs.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pressByKey } from '@/platform/pressByKey';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { NumberDisc } from './NumberDisc';

const { grey, primary, white } = theme.colors;

interface Props {
  /**
   * The labels serve as keys too, so no two may be the same.
   */
  steps: readonly string[];
  selectedStep: number;
  onSelectStep: (step: number) => void;
}

/** The steps of a form in their order, each of which can be opened. */
export const StepIndicator = ({ steps, selectedStep, onSelectStep }: Props) => (
  <View role="tablist" style={styles.band}>
    <View style={styles.line} />
    {steps.map((label, step) => {
      const isSelected = step === selectedStep;
      // One function for both ways in, so that a press and the space key do the same.
      const select = () => onSelectStep(step);
      return (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isSelected}
          onPress={select}
          style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
          {...pressByKey(' ', select)}
        >
          <NumberDisc isActive={isSelected}>{step + 1}</NumberDisc>
          <Text
            weight={isSelected ? 'medium' : 'regular'}
            color={isSelected ? grey[900] : grey[700]}
            numberOfLines={1}
            // Both names fit beside each other on a narrow phone.
            maxFontSizeMultiplier={1.2}
            style={styles.label}
          >
            {label}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The line lies behind the pills: it is taken out of the row by its absolute position and drawn
 * first, and their white background covers it. It shows in the gaps and at both sides.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: grey[50],
  },
  line: {
    position: 'absolute',
    top: '50%',
    start: 0,
    end: 0,
    height: 1,
    backgroundColor: grey[300],
  },
  pill: {
    flexShrink: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 10,
    paddingEnd: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: grey[300],
    backgroundColor: white,
  },
  pressed: { backgroundColor: primary[50] },
  label: { flexShrink: 1 },
});
