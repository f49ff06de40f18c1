import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkifiedText } from '@/ui/display/LinkifiedText';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { ChatViewMessage } from './arrangeMessages';
import { ChatAttachmentView } from './ChatAttachmentView';

const { black, grey, white } = theme.colors;

interface Props {
  row: ChatViewMessage;
  onSelectImage: (url: string) => void;
}

/** Round, but for where the same person goes on. */
function cornersOf({
  isOwn,
  isNewest,
  continuesOlder,
  continuesNewer,
}: ChatViewMessage): ViewStyle {
  const top = continuesOlder ? 4 : 12;
  const bottom = continuesNewer || isNewest ? 4 : 12;
  return isOwn
    ? { borderTopEndRadius: top, borderBottomEndRadius: bottom }
    : { borderTopStartRadius: top, borderBottomStartRadius: bottom };
}

export function ChatBubble({ row, onSelectImage }: Props) {
  const { message, isOwn, continuesOlder } = row;
  const corners = [styles.round, cornersOf(row)];
  return (
    <View style={[styles.column, isOwn && styles.own]}>
      {!continuesOlder && (
        <Text
          size={11}
          color={grey[700]}
          numberOfLines={1}
          style={isOwn ? styles.heard : styles.author}
        >
          {message.memberName}
        </Text>
      )}
      <View style={[styles.bubble, isOwn ? styles.white : styles.grey, corners]}>
        {!!message.signedUrl && (
          <ChatAttachmentView
            key={message._id}
            contentUrl={message.signedUrl}
            fileName={message.attachmentName ?? ''}
            corners={StyleSheet.flatten(corners)}
            onPressImage={onSelectImage}
          />
        )}
        {!!message.message && (
          <LinkifiedText style={[styles.text, { color: isOwn ? black : grey[800] }]}>
            {message.message}
          </LinkifiedText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, maxWidth: '80%', alignItems: 'flex-start' },
  own: { alignItems: 'flex-end' },
  /** One's own name is only read out. */
  heard: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  author: { marginBottom: 2, marginHorizontal: 10 },
  bubble: { maxWidth: '100%', borderWidth: 1 },
  round: { borderRadius: 12 },
  grey: { borderColor: grey[100], backgroundColor: grey[100] },
  white: { borderColor: grey[300], backgroundColor: white },
  text: { fontSize: 12, lineHeight: 18, paddingVertical: 7, paddingHorizontal: 10 },
});
