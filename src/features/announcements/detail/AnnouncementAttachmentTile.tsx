/*
 * Shows an attachment as a picture or icon above its file name and opens it when pressed. The
 * thumbnail uses the signedUrl that came with the message, while a press asks the service for an
 * address of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { extractFileContentType } from '@/ui/files/extractFileContentType';
import { FileName } from '@/ui/files/FileName';
import { FileThumbnail } from '@/ui/files/FileThumbnail';
import { MaterialFileIcons } from '@/ui/files/MaterialFileIcons';
import { openFile } from '@/platform/openFile';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { useWrite } from '@/http/useWrite';
import { announcementService } from '../announcementService';

const { grey, white } = theme.colors;

/** An attached file, as far as it can be seen, over its name. A press opens it. */
export function AnnouncementAttachmentTile({ attachment }: { attachment: ChatMessage }) {
  // The defaults stand in for undefined fields, so that the type and thumbnail below get text to
  // work with.
  const { attachmentName: name = '', chatRoomId, signedUrl = '' } = attachment;
  const { run: open } = useWrite({
    mayRepeat: true,
    // openFile is given the pending request, not a finished address; the request starts with the
    // press.
    write: () => openFile(announcementService.getAttachment(chatRoomId, name)),
  });
  const type = extractFileContentType(name);
  // A type without an icon of its own gets an empty name.
  const icon = MaterialFileIcons[type] ?? '';
  return (
    <Pressable
      role="link"
      aria-label={name}
      onPress={() => void open()}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <FileThumbnail
        uri={signedUrl}
        isVideo={type.startsWith('video/')}
        icon={icon}
        style={styles.picture}
      />
      <View style={styles.footer}>
        <Icon name={icon} size={16} color={grey[700]} />
        <FileName size={12}>{name}</FileName>
      </View>
    </Pressable>
  );
}

/**
 * In a row 400 wide, 47% is 188: two tiles and the gap of 8 take 384, and a third wraps. Growing
 * then fills the row, up to 240 a tile.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '47%',
    flexGrow: 1,
    maxWidth: 240,
    height: 130,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  picture: { flex: 1 },
  pressed: { opacity: 0.7 },
  footer: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
});
