import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../Icon';
import { lighten } from '../lighten';
import { theme } from '../theme';

const { white, grey, primary, secondary, warning, error, success, highlight } = theme.colors;

/** The disc's circles from the outside in, then the icon. */
const schemes = {
  neutral: [grey[100], grey[300], grey[600], white],
  info: [primary[50], primary[200], primary[400], white],
  warning: [warning[100], warning[200], warning[400], white],
  error: [error[50], error[300], error[500], white],
  success: [success[50], success[200], success[400], white],
  assign: [lighten(highlight.good, 0.45), undefined, lighten(highlight.good, 0.35), highlight.good],
  default: [white, undefined, white, grey[700]],
  recruitment: [secondary[100], secondary[300], secondary[400], white],
} as const;

export type DialogIconVariant = keyof typeof schemes;

interface Props {
  name: string;
  variant?: DialogIconVariant;
  iconStyle?: StyleProp<TextStyle>;
  badge?: string;
  badgeReversed?: boolean;
}

export function DialogIcon({ name, variant = 'default', iconStyle, badge, badgeReversed }: Props) {
  const [outer, middle, inner, color] = schemes[variant];
  return (
    <View style={[styles.circle, { width: 60, backgroundColor: outer }]}>
      <View style={[styles.circle, { width: 52, backgroundColor: middle }]}>
        <View style={[styles.circle, { width: 44, backgroundColor: inner }]}>
          <Icon name={name} size={24} color={color} style={iconStyle} />
        </View>
        {!!badge && (
          <View style={[styles.badge, badgeReversed && styles.reversed]}>
            <Icon name={badge} size={22} />
          </View>
        )}
      </View>
    </View>
  );
}

export const DISC_RADIUS = 30;

const styles = StyleSheet.create({
  circle: { aspectRatio: 1, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -4, right: -4 },
  reversed: { transform: [{ rotate: '180deg' }] },
});
