import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey } = theme.colors;

interface Props {
  note: string;
  /** Whose words these are. */
  caption: string;
}

export const NoteBox = ({ note, caption }: Props) => (
  <View style={styles.box}>
    <Text selectable>{note}</Text>
    <Text size={12} color={grey[700]}>
      {caption}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1, gap: 4, padding: 10, borderRadius: 6, backgroundColor: grey[100] },
});
