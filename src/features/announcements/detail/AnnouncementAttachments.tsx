/*
 * Lays the attachments out as tiles that wrap into rows, in the order given and keyed by message
 * id, so equal file names do no harm.
 */
import { StyleSheet, View } from 'react-native';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { AnnouncementAttachmentTile } from './AnnouncementAttachmentTile';

export const AnnouncementAttachments = ({ attachments }: { attachments: ChatMessage[] }) => (
  <View style={styles.tiles}>
    {attachments.map((attachment) => (
      <AnnouncementAttachmentTile key={attachment._id} attachment={attachment} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
