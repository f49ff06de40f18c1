/*
 * Stacks notes or files in the order given, keyed by `_id`. An empty list would still draw a view
 * and cost a gap in the dashboard's column, which is why `DashboardScrollView` checks the length
 * first.
 */
import { StyleSheet, View } from 'react-native';
import { DayAttachmentItem } from './DayAttachmentItem';
import { DayNoteItem } from './DayNoteItem';
import type { DayAttachment, Note } from './endpoints';

export const DayNotesList = ({ dayNotes }: { dayNotes: readonly Note[] }) => (
  <View style={styles.list}>
    {dayNotes.map((dayNote) => (
      <DayNoteItem key={dayNote._id} dayNote={dayNote} showDate />
    ))}
  </View>
);

export const DayAttachmentsList = ({
  dayAttachments,
}: {
  dayAttachments: readonly DayAttachment[];
}) => (
  <View style={styles.list}>
    {dayAttachments.map((dayAttachment) => (
      <DayAttachmentItem key={dayAttachment._id} dayAttachment={dayAttachment} />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { gap: 10 } });
