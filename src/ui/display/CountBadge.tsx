import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { Text } from '../Text';
import { theme } from '../theme';
import { countText } from './countText';

interface Props {
  color: string;
  count: number;
  /** Another place than over the top right corner of its parent. */
  style?: StyleProp<TextStyle>;
}

/** A small count, which whatever it stands on tells screen readers with its name. */
export function CountBadge({ color, count, style }: Props) {
  const text = countText(count);
  if (!text) return null;
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      weight="bold"
      size={10}
      color={theme.colors.white}
      style={[styles.badge, { backgroundColor: makeLegible(color, theme.colors.white) }, style]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -6,
    right: -10,
    minWidth: 16,
    height: 16,
    lineHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
