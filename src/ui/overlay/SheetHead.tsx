import { StyleSheet, View } from 'react-native';
import { Heading } from '../Heading';
import { theme } from '../theme';

/** The part of a sheet by which it can always be dragged. */
export const SheetHead = ({ title }: { title?: string }) => (
  <View style={styles.head}>
    <View style={styles.handle} />
    {!!title && (
      <Heading size={18} color={theme.colors.black} style={styles.title}>
        {title}
      </Heading>
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { minHeight: 28, paddingHorizontal: 20, userSelect: 'none' },
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginVertical: 12,
    borderRadius: 2,
    backgroundColor: theme.colors.grey[300],
  },
  title: { paddingBottom: 12 },
});
