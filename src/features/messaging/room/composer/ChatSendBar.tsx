import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { PickedFile } from '@/platform/filePicker';
import { useIsPicking } from '@/ui/files/pickingFile';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { LARGEST_FILE, useFileSources } from '@/ui/files/useFileSources';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';

interface Props {
  isSending: boolean;
  /** A message takes one file: if this one comes back, another would stand in its place. */
  isSendingFile: boolean;
  canSend: boolean;
  onPick: (file: PickedFile) => void;
  onSendPress: () => void;
}

export function ChatSendBar({ isSending, isSendingFile, canSend, onPick, onSendPress }: Props) {
  const { t } = useTranslation();
  const { openFilePicker } = useFilePicker();
  const addPhoto = useFileSources({ onPick, forTalk: true });
  const isBusy = useIsPicking() || isSending;
  return (
    <View style={styles.bar}>
      <IconButton
        icon="material-community/camera-plus-outline"
        label={t('common:attachments')}
        disabled={isSendingFile}
        onPress={addPhoto}
      />
      <IconButton
        icon="material-community/paperclip"
        label={t('shared:actions.attachFile')}
        disabled={isSendingFile}
        onPress={() => void openFilePicker(onPick, LARGEST_FILE)}
      />
      <LoadingIconButton
        icon="material-community/send"
        label={t('shared:actions.submit')}
        color={canSend || isBusy ? theme.colors.primary[400] : theme.colors.grey[500]}
        loading={isBusy}
        disabled={!canSend}
        onPress={onSendPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
