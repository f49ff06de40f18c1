import { Pressable, StyleSheet } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';

const { colors } = theme;

export interface SwipeAction {
  icon: string;
  label: string;
  /** What the row is about, for screen readers. */
  subject: string;
  onPress: () => void;
}

/** What a swiped row uncovers. */
export const SwipeButton = ({ icon, label, subject, onPress }: SwipeAction) => (
  <Pressable
    role="button"
    aria-label={`${label}: ${subject}`}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name={icon} size={24} color={colors.white} />
    <Text size={12} weight="medium" color={colors.white}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 88,
    minHeight: '100%',
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: makeLegible(colors.secondary[400], colors.white),
  },
  pressed: { opacity: 0.7 },
});
