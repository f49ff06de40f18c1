import { StyleSheet, type StyleProp, View, type ViewStyle } from 'react-native';
import { DayAttachmentItem } from './DayAttachmentItem';
import { DayNoteItem } from './DayNoteItem';
import type { DayAttachment, Note } from './endpoints';

interface Props {
  dayNotes: readonly Note[];
  showDate?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const DayNotesList = ({ dayNotes, showDate = true, style }: Props) => (
  <View style={[styles.list, style]}>
    {dayNotes.map((dayNote) => (
      <DayNoteItem key={dayNote._id} dayNote={dayNote} showDate={showDate} />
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
