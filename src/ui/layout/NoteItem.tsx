import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  note?: string;
  title?: string;
  iconName?: string;
  iconColor?: string;
  iconSize?: number;
  numberOfLines?: number;
  noteBackgroundColor?: string;
  /** Not inset from the sides. */
  fullWidth?: boolean;
  transparentBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function NoteItem({
  note,
  title,
  iconName,
  iconColor = theme.colors.grey[800],
  iconSize = 20,
  numberOfLines = 2,
  noteBackgroundColor = theme.colors.grey[100],
  fullWidth = false,
  transparentBackground = false,
  style,
}: Props) {
  return (
    <View
      style={[
        styles.row,
        !transparentBackground && styles.white,
        !fullWidth && styles.inset,
        style,
      ]}
    >
      {!!iconName && <Icon name={iconName} size={iconSize} color={iconColor} />}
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
