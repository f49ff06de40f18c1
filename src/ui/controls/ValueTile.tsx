import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useField } from '../form/FieldContext';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';

export interface ValueTileProps {
  /** What the value is of, small above it. */
  title?: string;
  label?: string;
  /** Stands in grey while there is no label. Without one the tile asks to select. */
  placeholder?: string;
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

interface Props extends ValueTileProps {
  /** The lines that each text may take; any number when absent. */
  lines?: number;
  endAdornment?: ReactNode;
  /** Covers the tile while it is disabled. */
  veil: string;
}

/** A bordered tile that shows a value and opens what changes it. */
export function ValueTile({
  title,
  label,
  placeholder,
  onPress,
  disabled = false,
  containerStyle,
  lines,
  endAdornment,
  veil,
}: Props) {
  const { t } = useTranslation();
  const { errorId } = useField();
  return (
    <View style={[styles.box, containerStyle]}>
      <PressableRow
        aria-describedby={errorId}
        disabled={disabled}
        onPress={onPress}
        style={styles.surface}
      >
        <View style={styles.texts}>
          {!!title && (
            <Text size={12} color={theme.colors.grey[700]} numberOfLines={lines}>
              {title}
            </Text>
          )}
          <Text
            weight={label ? 'bold' : 'regular'}
            color={label ? undefined : theme.colors.grey[700]}
            numberOfLines={lines}
          >
            {label || (placeholder ?? (!disabled && t('select')))}
          </Text>
        </View>
        {endAdornment}
      </PressableRow>
      {disabled && <View style={[styles.veil, { backgroundColor: veil }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: theme.colors.grey[300],
    backgroundColor: theme.colors.white,
  },
  surface: {
    // Beside a higher one the whole tile is pressed, too.
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  texts: { flex: 1, gap: 2 },
  veil: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
