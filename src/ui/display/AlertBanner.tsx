import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../Button';
import { lighten } from '../lighten';
import { theme } from '../theme';
import { useLargeText } from '../useLargeText';
import { BannerBase } from './BannerBase';

type Severity = 'error' | 'warning' | 'info' | 'success';
type Variant = 'filled' | 'standard' | 'outlined';
type Look = { background: string; border?: string; icon: string };

interface Props {
  children: ReactNode;
  severity?: Severity;
  variant?: Variant;
  /** Takes the place of the severity's icon; an empty one draws none. */
  icon?: string | null;
  style?: StyleProp<ViewStyle>;
  /** The label of a button that does what a press on the banner does. */
  actionText?: string;
  onActionPress?: () => void;
  actions?: { text: string; onPress: () => void }[];
}

const { highlight, primary, grey, white } = theme.colors;
const INFO = 'rgb(56, 189, 248)';

const icons: Record<Severity, string> = {
  error: 'material-community/alert-circle-outline',
  warning: 'material-community/alert-outline',
  info: 'material-community/information-outline',
  success: 'material-community/check-circle-outline',
};

const looks: Record<Variant, Record<Severity, Look>> = {
  filled: {
    info: { background: 'rgb(234, 246, 252)', icon: white },
    error: { background: grey[800], icon: white },
    warning: { background: highlight.medium, icon: white },
    success: { background: highlight.good, icon: white },
  },
  standard: {
    info: { background: 'rgb(234, 246, 252)', icon: INFO },
    error: { background: lighten(highlight.high, 0.45), icon: highlight.high },
    warning: { background: lighten(highlight.medium, 0.325), icon: highlight.medium },
    success: { background: lighten(highlight.good, 0.45), icon: highlight.good },
  },
  outlined: {
    info: { background: primary[100], border: primary[400], icon: INFO },
    error: {
      background: lighten(highlight.high, 0.45),
      border: highlight.high,
      icon: highlight.high,
    },
    warning: { background: '#FEF6EE', border: highlight.medium, icon: highlight.medium },
    success: { background: white, border: highlight.good, icon: highlight.good },
  },
};

export function AlertBanner({
  children,
  severity = 'warning',
  variant = 'standard',
  icon = icons[severity],
  style,
  actionText,
  onActionPress,
  actions = [],
}: Props) {
  const look = looks[variant][severity];
  const isLarge = useLargeText();
  const banner = (
    <BannerBase
      icon={icon}
      iconColor={look.icon}
      style={[
        styles.banner,
        { backgroundColor: look.background },
        isLarge && styles.wrapping,
        !!look.border && { borderWidth: 1, borderColor: look.border },
        style,
      ]}
    >
      <View style={[styles.content, isLarge && styles.wide]}>{children}</View>
      {!!actionText && (
        <Button variant="outlined" fullWidth={false} onPress={onActionPress}>
          {actionText.toUpperCase()}
        </Button>
      )}
      {actions.map(({ text, onPress }) => (
        <Button key={text} variant="text" fullWidth={false} onPress={onPress}>
          {text}
        </Button>
      ))}
    </BannerBase>
  );
  if (!onActionPress) return banner;
  return (
    <Pressable
      // With a button inside, that one is what keyboards and screen readers reach.
      accessible={!actionText}
      tabIndex={actionText ? -1 : 0}
      role={actionText ? undefined : 'button'}
      onPress={onActionPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {banner}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 10, padding: 12, borderRadius: 6 },
  content: { flexShrink: 1 },
  wrapping: { flexWrap: 'wrap' },
  wide: { flexGrow: 1, flexBasis: '75%' },
  pressed: { opacity: 0.5 },
});
