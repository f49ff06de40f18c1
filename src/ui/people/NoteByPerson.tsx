import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

const { grey } = theme.colors;

interface Props {
  avatar: ReactNode;
  /** The text, or where it is being written. */
  note: string | ReactElement;
  /** Who has written it, and when. */
  caption: string;
  /** What can be done with it. */
  menu?: ReactNode;
}

/** What somebody has written about a person, in a bubble beside whoever wrote it. */
export const NoteByPerson = ({ avatar, note, caption, menu }: Props) => (
  <View style={styles.row}>
    {avatar}
    <View style={styles.bubble}>
      <View style={styles.texts}>
        {typeof note === 'string' ? <Text selectable>{note}</Text> : note}
        <Text size={12} color={grey[700]}>
          {caption}
        </Text>
      </View>
      {menu}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  bubble: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderRadius: 12,
    backgroundColor: grey[100],
  },
  texts: { flex: 1, gap: 4, padding: 12 },
});
