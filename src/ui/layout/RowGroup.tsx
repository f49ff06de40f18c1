/*
 * Stacks a title and its rows, with a line between neighbours, and draws nothing when both are
 * missing.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { RowGroupTitle } from './RowGroupTitle';

const { grey, white } = theme.colors;

interface Props {
  /** A text, or a `RowGroupTitle` that tells more. */
  title?: ReactNode;
  children: ReactNode;
}

/** Rows that belong together, under their name. */
export function RowGroup({ title, children }: Props) {
  // `toArray` drops null, undefined and booleans, so places count only rows that are there. With
  // `false`, A and B, A gets place 0 and no line, B place 1 and a line.
  const rows = Children.toArray(children);
  if (!title && !rows.length) return null;
  return (
    <View style={styles.section}>
      {typeof title === 'string' ? <RowGroupTitle>{title}</RowGroupTitle> : title}
      {rows.map((row, place) => (
        <View key={place} style={place > 0 && styles.divided}>
          {row}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16 },
  divided: { borderTopWidth: 1, borderColor: grey[200], backgroundColor: white },
});
