import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';

const { grey, highlight } = theme.colors;

interface Props {
  children: string;
  /** Says that there is more to know, which a press tells. */
  icon?: string;
  onPress?: () => void;
}

/** Names the rows below it. */
export function RowGroupTitle({ children, icon, onPress }: Props) {
  const text = (
    <Text role="heading" weight="medium" color={grey[700]} style={styles.text}>
      {children}
    </Text>
  );
  if (!icon) return <View style={styles.title}>{text}</View>;
  return (
    <PressableRow aria-label={children} onPress={onPress} style={[styles.title, styles.touchable]}>
      {text}
      <Icon name={icon} size={18} color={highlight.medium} />
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  // The gap above belongs to what can be pressed: large enough for a thumb, in line with the others.
  touchable: { marginTop: -16, paddingTop: 16 },
  text: { flexShrink: 1 },
});
