import type { ComponentProps } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Heading } from '../Heading';

type Props = Pick<ComponentProps<typeof Heading>, 'font' | 'weight'> & {
  children: string;
  tintColor?: string;
  /** Two buttons stand after it: a browser's bar leaves a place for one, and would write over the other. */
  isBeforeTwo?: boolean;
};

/** A header's title, on one or two lines that fit the bar. */
export const AdjustableHeaderTitle = ({ tintColor, isBeforeTwo, ...title }: Props) =>
  // Some screens hold their title themselves.
  title.children ? (
    <Heading
      {...title}
      // After what the bar passes: in a browser both measure the title.
      {...shrinkToFit}
      size={18}
      color={tintColor}
      style={[styles.title, isBeforeTwo && Platform.OS === 'web' && styles.narrow]}
    />
  ) : null;

const styles = StyleSheet.create({
  title: { maxHeight: 44, marginHorizontal: 6, textAlign: 'center' },
  narrow: { marginHorizontal: 46 },
});
