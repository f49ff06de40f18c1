import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useField } from '../form/FieldContext';
import { PressableRow } from '../PressableRow';
import { RowArrow } from '../RowArrow';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  title: string;
  /** Chips, or a text where there are none. */
  chips: ReactNode;
  /** Opens what changes them; without it they are only shown. */
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const { grey, white } = theme.colors;

/** A bordered box with the chips of what is chosen. */
export function ChipsField({ title, chips, onPress, disabled = false, containerStyle }: Props) {
  const { errorId } = useField();
  return (
    <View style={[styles.box, containerStyle]}>
      <PressableRow
        role={onPress && 'button'}
        aria-describedby={errorId}
        disabled={disabled || !onPress}
        onPress={onPress}
        style={styles.surface}
      >
        <View style={styles.content}>
          <Text size={12} color={grey[700]} numberOfLines={1}>
            {title}
          </Text>
          <View style={styles.chips}>
            {typeof chips === 'string' ? <Text weight="bold">{chips}</Text> : chips}
          </View>
        </View>
        {!!onPress && !disabled && <RowArrow />}
      </PressableRow>
      {disabled && <View style={styles.veil} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: grey[300],
    backgroundColor: white,
  },
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  content: { flex: 1, gap: 4 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: `${grey[100]}80`, pointerEvents: 'none' },
});
