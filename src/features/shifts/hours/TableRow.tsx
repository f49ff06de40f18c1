/*
 * Draws the rows and cells of a table with flex boxes: a first cell for icon and label, then value
 * cells that share the remaining width equally. With large text the row wraps, so that the label
 * fills one line and the figures stand on the next. A cell is plain until it gets an onPress,
 * which turns it into a button.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

const { black, grey, white } = theme.colors;

interface RowProps {
  icon?: string;
  /**
   * Without a label the first cell stays as an empty column, which keeps the figures aligned with
   * the other rows. A stacked row drops it, since there it would only add a blank line.
   */
  label?: string;
  /** Under the label. */
  detail?: ReactNode;
  /** Start, leave and total. */
  children: ReactNode;
}

export function TableRow({ icon, label, detail, children }: RowProps) {
  // The label then takes a line of its own, and leaves the whole width to the figures.
  const isStacked = useLargeText();
  return (
    <View style={[styles.row, isStacked && styles.stacked]}>
      {(!!label || !isStacked) && (
        <View style={[styles.cell, styles.first, isStacked && styles.whole]}>
          {!!icon && <Icon inText name={icon} size={16} color={grey[500]} />}
          <View style={styles.label}>
            <Text size={12}>{label}</Text>
            {detail}
          </View>
        </View>
      )}
      {children}
    </View>
  );
}

interface CellProps {
  children?: string;
  /**
   * Passed through makeLegible against white, since a cell has no ground of its own until it is
   * pressed.
   */
  color?: string;
  bold?: boolean;
  /** Reads as one with the cell before. */
  merged?: boolean;
  startIcon?: string;
  endIcon?: string;
  /** What a press explains, for screen readers. */
  hint?: string;
  onPress?: () => void;
}

export function TableCell({
  children,
  color = black,
  bold,
  merged,
  startIcon,
  endIcon,
  hint,
  onPress,
}: CellProps) {
  // The dividing line is the left border of a cell, so a merged cell drops the line between itself
  // and the one before.
  const style = [styles.cell, styles.value, !merged && styles.divided];
  const content = (
    <>
      {!!startIcon && <Icon inText name={startIcon} size={16} color={grey[600]} />}
      <Text
        weight={bold ? 'bold' : undefined}
        color={makeLegible(color, white)}
        style={styles.text}
      >
        {children}
      </Text>
      {!!endIcon && <Icon inText name={endIcon} size={16} color={grey[600]} />}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  // The label stands in for the content in screen readers, so it repeats the figure before the
  // hint: '7:30' with the hint 'Note' reads as '7:30, Note'.
  return (
    <Pressable
      role="button"
      aria-label={[children, hint].join(', ')}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 44, borderTopWidth: 1, borderColor: grey[300] },
  cell: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4, paddingVertical: 6 },
  stacked: { flexWrap: 'wrap' },
  first: { width: 122, gap: 6, paddingStart: 16 },
  whole: { width: '100%' },
  label: { flex: 1 },
  value: {
    flex: 1,
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  divided: { borderLeftWidth: 1, borderColor: grey[300] },
  text: { textAlign: 'center' },
  pressed: { backgroundColor: grey[100] },
});
