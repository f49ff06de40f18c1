/*
 * Wraps its content in an accordion whose visible line is the clocking header. All props except
 * children go to that header.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/ui/layout/Accordion';
import { theme } from '@/ui/theme';
import { EventDetailClockingHeader } from './EventDetailClockingHeader';

/**
 * Derived from the header's own props, so a prop added there is accepted and passed on here
 * without a change.
 */
interface Props extends ComponentProps<typeof EventDetailClockingHeader> {
  children: ReactNode;
}

/** A line about the hours that opens to tell more. */
export const HoursSection = ({ children, ...header }: Props) => (
  <Accordion
    condensed
    headerContent={
      <View style={styles.header}>
        <EventDetailClockingHeader {...header} />
      </View>
    }
    iconStyle={styles.chevron}
    style={styles.section}
  >
    {children}
  </Accordion>
);

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderColor: theme.colors.grey[300] },
  chevron: { marginStart: 16 },
  header: { paddingStart: 4, paddingEnd: 16 },
});
