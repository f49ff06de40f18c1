import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

const { grey, primary, success, white } = theme.colors;

const looks = {
  start: { fill: success[700], border: success[700], label: white },
  pause: { fill: white, border: grey[400], label: grey[800] },
  stop: { fill: primary[500], border: primary[500], label: white },
};

interface Props {
  children: string;
  icon: string;
  look: keyof typeof looks;
  /** Cannot be pressed yet, or is being carried out. */
  isBusy: boolean;
  onPress: () => void;
}

/**
 * As large as a hand in gloves needs; busy or not, it keeps its size and place. With large texts it has a
 * line of its own, and leaves the room above to the clock.
 */
export function PunchButton({ children, icon, look, isBusy, onPress }: Props) {
  const { fill, border, label } = looks[look];
  const isLarge = useLargeText();
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      android_ripple={{ color: `${label}1F` }}
      style={({ pressed }) => [
        styles.button,
        isLarge && styles.line,
        { backgroundColor: fill, borderColor: border },
        isBusy && styles.busy,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.icon}>
        {isBusy ? (
          <ActivityIndicator size={28} color={label} />
        ) : (
          <Icon name={icon} size={32} color={label} />
        )}
      </View>
      <Text weight="bold" size={17} color={label} maxFontSizeMultiplier={1.5} style={styles.label}>
        {children}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 20,
    overflow: 'hidden',
  },
  line: { flexDirection: 'row', gap: 12, minHeight: 68 },
  busy: { opacity: 0.7 },
  pressed: { opacity: 0.8 },
  icon: { height: 32, justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
