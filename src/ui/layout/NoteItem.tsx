/*
 * Shows a note in a coloured box, with an optional icon beside it and a small title above it. The
 * row and the box have separate backgrounds: `transparentBackground` drops only the white of the
 * row, while the box keeps `noteBackgroundColor`.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  note?: string;
  title?: string;
  iconName?: string;
  iconColor?: string;
  numberOfLines?: number;
  noteBackgroundColor?: string;
  /** Not inset from the sides. */
  fullWidth?: boolean;
  transparentBackground?: boolean;
}

/**
 * The line limit holds for the note, not for the title. An empty title or icon name draws nothing,
 * and the box then fills the row.
 */
export function NoteItem({
  note,
  title,
  iconName,
  iconColor = theme.colors.grey[800],
  numberOfLines = 2,
  noteBackgroundColor = theme.colors.grey[100],
  fullWidth = false,
  transparentBackground = false,
}: Props) {
  return (
    <View style={[styles.row, !transparentBackground && styles.white, !fullWidth && styles.inset]}>
      {!!iconName && <Icon name={iconName} color={iconColor} />}
      <View style={[styles.box, { backgroundColor: noteBackgroundColor }]}>
        {!!title && <Text size={12}>{title}</Text>}
        <Text numberOfLines={numberOfLines}>{note}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  white: { backgroundColor: theme.colors.white },
  inset: { marginHorizontal: 16 },
  box: { flex: 1, gap: 2, padding: 10, borderRadius: 6 },
});
