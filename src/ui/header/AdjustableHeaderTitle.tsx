import { StyleSheet } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Text } from '../Text';
import { theme } from '../theme';

/** A header's title on one line, shrunk to fit the bar. */
export const AdjustableHeaderTitle = ({ children }: { children: string }) => (
  <Text
    {...shrinkToFit}
    role="heading"
    font="poppins"
    weight="bold"
    size={18}
    color={theme.colors.white}
    numberOfLines={1}
    style={styles.title}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
