import { useRef, useSyncExternalStore } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { PickedFile } from '@/platform/filePicker';
import { isSubmitKey } from '@/platform/isSubmitKey';
import { textScale } from '@/platform/textScale';
import { useGrowingField } from '@/platform/useGrowingField';
import { inputStyle } from '@/ui/inputStyle';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useChatContext } from '../../socket/ChatContext';
import { ChatAttachmentPreview } from './ChatAttachmentPreview';
import { ChatSendBar } from './ChatSendBar';

const { grey, highlight, primary, white } = theme.colors;

/** In milliseconds. */
const BETWEEN_NOTICES = 1000;

const LONGEST = 255;
/** From here on people see where a message ends: what is pasted beyond that would be gone unsaid. */
const NEARLY = 200;

interface Props {
  roomId: string;
  isSending: boolean;
  isSendingFile: boolean;
  onSend: () => void;
  onTyping: (isTyping: boolean) => void;
}

/** Where a message is written; what stands there stays while the person is elsewhere. */
export function ChatComposer({ roomId, isSending, isSendingFile, onSend, onTyping }: Props) {
  const { t } = useTranslation();
  const { drafts } = useChatContext();
  const { text, file } = useSyncExternalStore(drafts.subscribe, () => drafts.read(roomId));
  const canSend = !!text.trim() || !!file;
  const toldAt = useRef(0);
  const field = useRef<TextInput>(null);
  useGrowingField(field, text);

  function type(typed: string) {
    drafts.change(roomId, { text: typed });
    const now = Date.now();
    if (typed && now - toldAt.current < BETWEEN_NOTICES) return;
    toldAt.current = typed ? now : 0;
    onTyping(!!typed);
  }
  const attach = (picked?: PickedFile) => drafts.change(roomId, { file: picked });
  function send() {
    onSend();
    // Whoever writes goes on writing: the keyboard stays.
    if (text) field.current?.focus();
  }
  return (
    <View style={styles.frame}>
      {file && <ChatAttachmentPreview file={file} onDeleteFile={() => attach()} />}
      <View style={styles.bar}>
        <TextInput
          ref={field}
          aria-label={t('chat:messagePlaceholder')}
          placeholder={t('chat:messagePlaceholder')}
          placeholderTextColor={grey[600]}
          selectionColor={primary[400]}
          multiline
          // What could not be sent may stand before more: none of it is cut off.
          maxLength={Math.max(LONGEST, text.length)}
          value={text}
          onChangeText={type}
          onKeyPress={(event) => {
            if (!isSubmitKey(event)) return;
            event.preventDefault();
            if (canSend && !isSending) send();
          }}
          style={styles.input}
        />
        <ChatSendBar
          isSending={isSending}
          isSendingFile={isSendingFile}
          canSend={canSend}
          onPick={attach}
          onSendPress={send}
        />
      </View>
      {text.length > NEARLY && (
        <Text
          size={12}
          color={text.length < LONGEST ? grey[700] : highlight.high}
          style={styles.length}
        >
          {t('maxLengthCount', { count: text.length, max: LONGEST })}
        </Text>
      )}
    </View>
  );
}

/** Browsers let a field grow with its text only when told so; phones always do. */
const growing = { fieldSizing: 'content' } as TextStyle;

const styles = StyleSheet.create({
  frame: { borderTopWidth: 1, borderColor: grey[200], backgroundColor: white },
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingStart: 12, paddingVertical: 4 },
  length: { paddingHorizontal: 12, paddingBottom: 4 },
  input: {
    ...inputStyle,
    ...growing,
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    maxHeight: 150,
    paddingVertical: 11,
    lineHeight: 22 * textScale,
  },
});
