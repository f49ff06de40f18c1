import { StyleSheet } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Heading } from '../Heading';
import { theme } from '../theme';

/** A header's title on one line, shrunk to fit the bar. */
export const AdjustableHeaderTitle = ({ children }: { children: string }) => (
  <Heading
    {...shrinkToFit}
    size={18}
    color={theme.colors.white}
    numberOfLines={1}
    style={styles.title}
  >
    {children}
  </Heading>
);

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
