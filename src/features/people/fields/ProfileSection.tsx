import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { SectionTitle } from './SectionTitle';

const { grey, white } = theme.colors;

interface Props {
  /** A text, or a `SectionTitle` that tells more. */
  title?: ReactNode;
  children: ReactNode;
}

/** Rows that belong together, under their name. */
export function ProfileSection({ title, children }: Props) {
  const rows = Children.toArray(children);
  if (!title && !rows.length) return null;
  return (
    <View style={styles.section}>
      {typeof title === 'string' ? <SectionTitle>{title}</SectionTitle> : title}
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
