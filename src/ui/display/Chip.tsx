import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible, mixColors } from '@/model/organisation/colors';
import { Icon, type IconSource, renderIcon } from '../Icon';
import { REACH, Reach } from '../Reach';
import { Text } from '../Text';
import { theme } from '../theme';

type ChipColor = 'primary' | 'success' | 'warning' | 'neutral' | 'error';
type ChipVariant = 'filled' | 'standard' | 'outlined';
type Look = { background?: string; border?: string; label: string; icon: string };

interface Props {
  children: string;
  color?: ChipColor;
  variant?: ChipVariant;
  size?: 'x-small' | 'small' | 'medium';
  type?: 'rounded' | 'squared';
  /** Tints the chip, whatever its colour. */
  customColor?: string;
  startIcon?: IconSource;
  endIcon?: IconSource;
  onPress?: () => void;
  /** Adds a button that takes the chip away. */
  onPressDelete?: () => void;
  /** A spinner takes the place of the icons. */
  loading?: boolean;
  disabled?: boolean;
  /** As wide as its label, if there is room; otherwise 160 at most. */
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const { white, primary, grey, highlight, success } = theme.colors;
const pale = (color: string, white = 85) => mixColors(color, theme.colors.white, white);

const filled = (background: string): Look => ({ background, label: white, icon: white });

const looks: Record<ChipVariant, Record<ChipColor, Look>> = {
  filled: {
    primary: filled(primary[500]),
    success: filled(success[700]),
    warning: filled(highlight.medium),
    neutral: filled(grey[800]),
    error: filled(highlight.high),
  },
  standard: {
    primary: { background: pale(primary[300]), label: primary[500], icon: grey[600] },
    success: { background: pale(highlight.good), label: highlight.good, icon: grey[800] },
    warning: {
      background: pale(highlight.medium),
      label: highlight.medium,
      icon: grey[800],
    },
    neutral: { background: grey[100], label: grey[800], icon: grey[800] },
    error: { background: pale(highlight.high), label: highlight.high, icon: grey[700] },
  },
  outlined: {
    primary: { border: primary[500], label: primary[500], icon: primary[400] },
    success: { border: highlight.good, label: highlight.good, icon: highlight.good },
    warning: {
      background: pale(highlight.medium, 90),
      border: highlight.medium,
      label: highlight.medium,
      icon: highlight.medium,
    },
    neutral: { border: grey[800], label: grey[800], icon: grey[800] },
    error: {
      background: pale(highlight.high, 90),
      border: highlight.medium,
      label: highlight.high,
      icon: highlight.high,
    },
  },
};

const sizes = {
  'x-small': { label: 10, icon: 14 },
  small: { label: 11, icon: 16 },
  medium: { label: 12, icon: 20 },
};

/** In the colours that were chosen, darkened where the small letters could hardly be read. */
function lookOf(variant: ChipVariant, color: ChipColor, customColor?: string): Look {
  const look = { ...looks[variant][color] };
  if (customColor) {
    look.label = customColor;
    if (variant === 'outlined') look.border = customColor;
    else look.background = pale(customColor, 75);
  }
  const { label, background = white } = look;
  return label === white
    ? { ...look, background: makeLegible(background, white) }
    : { ...look, label: makeLegible(label, background) };
}

/** A small tag: a status, a filter, a choice that can be taken back. */
export function Chip({
  children,
  color = 'neutral',
  variant = 'standard',
  size = 'small',
  type = 'squared',
  customColor,
  startIcon,
  endIcon,
  onPress,
  onPressDelete,
  loading = false,
  disabled = false,
  fullWidth = false,
  style,
  textStyle,
}: Props) {
  const { t } = useTranslation();
  const look = lookOf(variant, color, customColor);
  const { label, icon } = sizes[size];
  const iconStyle = { fontSize: icon, color: look.icon };
  const chipStyle = [
    styles.chip,
    size === 'x-small' && styles.flat,
    { borderRadius: type === 'rounded' ? 12 : 4 },
    { backgroundColor: look.background, borderColor: look.border ?? 'transparent' },
    !fullWidth && styles.narrow,
    style,
  ];
  const name = (
    <Text
      weight="medium"
      size={label}
      color={look.label}
      numberOfLines={1}
      style={[styles.label, textStyle]}
    >
      {children}
    </Text>
  );
  const content = (
    <>
      {loading ? (
        <ActivityIndicator size={16} color={grey[800]} />
      ) : (
        renderIcon(startIcon, iconStyle)
      )}
      {onPress && onPressDelete ? (
        // Beside the other button: one cannot stand inside the other.
        <Pressable role="button" onPress={onPress} hitSlop={REACH} style={styles.label}>
          <Reach />
          {name}
        </Pressable>
      ) : (
        name
      )}
      {onPressDelete && (
        <Pressable
          role="button"
          aria-label={`${t('shared:actions.remove')}: ${children}`}
          disabled={disabled}
          onPress={onPressDelete}
          hitSlop={REACH}
        >
          <Reach />
          <Icon name="material-community/minus-circle-outline" size={18} color={primary[400]} />
        </Pressable>
      )}
      {!loading && renderIcon(endIcon, iconStyle)}
    </>
  );
  if (!onPress || onPressDelete) return <View style={chipStyle}>{content}</View>;
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      hitSlop={REACH}
      style={({ pressed }) => [chipStyle, pressed && styles.pressed]}
    >
      <Reach />
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    padding: 5,
    borderWidth: 1,
  },
  flat: { paddingVertical: 3 },
  narrow: { maxWidth: 160 },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.7 },
});
