/*
 * Draws a one-line title on grey and wraps each child in a view with a line above it, so callers
 * pass plain rows without borders. A fragment counts as one child and gets one line.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

interface Props {
  title: string;
  children: ReactNode;
}

const { grey } = theme.colors;

/** A frame around rows that belong together, under their name. */
export const FramedRows = ({ title, children }: Props) => (
  <View style={styles.frame}>
    <Text weight="bold" color={grey[700]} numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {Children.map(children, (row) => (
      <View style={styles.row}>{row}</View>
    ))}
  </View>
);

/**
 * Hiding the overflow cuts the title's grey background to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    marginTop: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  title: { padding: 10, backgroundColor: grey[100] },
  row: { borderTopWidth: 1, borderColor: grey[300] },
});
