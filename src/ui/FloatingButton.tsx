import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { theme } from './theme';

export const FAB_SIZE = 56;
export const FAB_MARGIN = 16;

/** What a screen keeps free for it: at the end of a list, and beside what lies over the foot. */
export const FAB_SPACE = FAB_SIZE + 2 * FAB_MARGIN;

interface Props {
  icon: string;
  label: string;
  isExpanded?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A round button for the corner that a thumb reaches. */
export const FloatingButton = ({ icon, label, isExpanded, onPress, style }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-expanded={isExpanded}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
  >
    <Icon name={icon} size={28} color={theme.colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: FAB_SIZE,
    height: FAB_SIZE,
    borderRadius: FAB_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.primary[500],
    ...theme.shadows.ios,
  },
  pressed: { backgroundColor: theme.colors.primary[600] },
});
