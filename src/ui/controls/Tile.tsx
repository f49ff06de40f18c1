import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useField } from '../form/FieldContext';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  /** What the value is of, small above it. */
  title?: string;
  /** The lines that the title may take; any number when absent. */
  lines?: number;
  /** The value. */
  children: ReactNode;
  endAdornment?: ReactNode;
  /** Opens what changes the value; without it the value is only shown. */
  onPress?: () => void;
  disabled: boolean;
}

const { grey, white } = theme.colors;

/** The bordered box of every value that is changed somewhere else. It takes the room that its row has. */
export function Tile({ title, lines, children, endAdornment, onPress, disabled }: Props) {
  const { errorId, inputRef } = useField();
  return (
    <View style={styles.box}>
      <PressableRow
        ref={inputRef as RefObject<View | null>}
        role={onPress || disabled ? 'button' : undefined}
        aria-describedby={errorId}
        disabled={disabled || !onPress}
        onPress={onPress}
        style={styles.surface}
      >
        <View style={styles.content}>
          {!!title && (
            <Text size={12} color={grey[700]} numberOfLines={lines}>
              {title}
            </Text>
          )}
          {children}
        </View>
        {endAdornment}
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
    // Beside a higher one the whole tile is pressed, too.
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  content: { flex: 1, gap: 2 },
  veil: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    backgroundColor: `${grey[300]}66`,
  },
});
