/*
 * Shows a round add button in the corner and, once open, an overlay with a row for each quick
 * action above a close button. Whether it is open belongs to the caller: a press only reports
 * through onOpenChange, and nothing moves until the new value comes back as a prop. The actions
 * come from a hook, and each brings its label, its icon and the function that opens it.
 */
import { useTabBarHeight } from '@react-navigation/bottom-tabs';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/Icon';
import { Overlay } from '@/ui/overlay/Overlay';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type QuickAction, useQuickActions } from './useQuickActions';

const { grey, primary, white } = theme.colors;

interface Props {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /**
   * Laid over the corner style, so it can move the folded button; the unfolded column is not
   * affected.
   */
  style?: StyleProp<ViewStyle>;
}

/** A round button in the corner, within reach of the thumb, that unfolds what one may create. */
export function QuickActionsFab({ open, onOpenChange, style }: Props) {
  const { t } = useTranslation();
  const actions = useQuickActions();
  // Added below the unfolded column: with a bar of 50 it keeps 50 + 16 = 66 free, while the corner
  // button keeps 16 from the edge of its own container.
  const tabBarHeight = useTabBarHeight();
  // Asks for the overlay to close before the action runs, so that it does not stay open beside
  // what the action opens.
  const choose = (action: QuickAction) => {
    onOpenChange(false);
    action.open();
  };
  return (
    <>
      <View style={[styles.corner, style]}>
        <MainButton
          icon="material-community/plus"
          label={t('common:add')}
          isOpen={open}
          onPress={() => onOpenChange(true)}
        />
      </View>
      <Overlay visible={open} onDismiss={() => onOpenChange(false)} label={t('common:add')}>
        <View style={[styles.unfolded, { paddingBottom: tabBarHeight + MARGIN }]}>
          {actions.map((action) => (
            <Pressable
              key={action.label}
              role="button"
              onPress={() => choose(action)}
              style={({ pressed }) => [styles.action, pressed && styles.pressed]}
            >
              <View style={styles.label}>
                <Text weight="medium" color={grey[800]}>
                  {t(action.label)}
                </Text>
              </View>
              <View style={[styles.disc, styles.small]}>
                <Icon name={action.icon} size={22} color={grey[700]} />
              </View>
            </Pressable>
          ))}
          <MainButton
            icon="material-community/close"
            label={t('common:close')}
            isOpen={open}
            onPress={() => onOpenChange(false)}
          />
        </View>
      </Overlay>
    </>
  );
}

interface MainButtonProps {
  icon: string;
  label: string;
  /**
   * Told to screen readers as the expanded state; the look depends on the icon alone.
   */
  isOpen: boolean;
  onPress: () => void;
}

const MainButton = ({ icon, label, isOpen, onPress }: MainButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-expanded={isOpen}
    onPress={onPress}
    style={({ pressed }) => [styles.disc, styles.main, pressed && styles.pressed]}
  >
    <Icon name={icon} size={28} color={white} />
  </Pressable>
);

/**
 * The components above may use these constants because they read them when they render, after the
 * module has run.
 */
const MARGIN = 16;
const SIZE = 56;
/**
 * Sets the discs of the actions. Their end margin of (56 - 44) / 2 = 6 puts their centres in line
 * with that of the main button.
 */
const SMALL = 44;

/** What a list keeps free at its end, so that its last row can be scrolled out from under the button. */
export const FAB_SPACE = SIZE + 2 * MARGIN;

/**
 * The unfolded column fills its container, so box-none matters: touches on its empty part go
 * through to what lies behind, while the rows and the button still take theirs. A long label
 * shrinks within its row, and its disc keeps its size.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', bottom: MARGIN, end: MARGIN },
  unfolded: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    gap: 12,
    padding: MARGIN,
    pointerEvents: 'box-none',
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '100%' },
  pressed: { opacity: 0.7 },
  label: {
    flexShrink: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: white,
  },
  disc: { alignItems: 'center', justifyContent: 'center', ...theme.shadows.ios },
  // In the middle above the main button.
  small: {
    width: SMALL,
    height: SMALL,
    borderRadius: SMALL / 2,
    marginEnd: (SIZE - SMALL) / 2,
    backgroundColor: white,
  },
  main: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: primary[500] },
});
