import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { PickedFile } from '@/platform/filePicker';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { IconButton } from '@/ui/IconButton';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { theme } from '@/ui/theme';

/** In megabytes. */
const LARGEST_FILE = { maxSize: 50 };

interface Props {
  isSending: boolean;
  canSend: boolean;
  onPick: (file: PickedFile) => void;
  onSendPress: () => void;
}

export function ChatSendBar({ isSending, canSend, onPick, onSendPress }: Props) {
  const { t } = useTranslation();
  const { showActionSheet } = useActionSheet();
  const { openCamera, openFilePicker, openImageLibrary } = useFilePicker();
  const addPhoto = () =>
    showActionSheet({
      options: [
        { text: t('announcement:create.takePicture'), handler: () => void openCamera(onPick) },
        {
          text: t('announcement:create.selectPicture'),
          handler: () => void openImageLibrary(onPick, LARGEST_FILE),
        },
        { text: t('common:actionsheet.cancel'), cancelOption: true },
      ],
    });
  return (
    <View style={styles.bar}>
      <IconButton
        icon="material-community/camera-plus-outline"
        label={t('common:attachments')}
        onPress={addPhoto}
      />
      <IconButton
        icon="material-community/paperclip"
        label={t('shared:actions.attachFile')}
        onPress={() => void openFilePicker(onPick, LARGEST_FILE)}
      />
      <LoadingIconButton
        icon="material-community/send"
        label={t('shared:actions.submit')}
        color={canSend || isSending ? theme.colors.primary[400] : theme.colors.grey[500]}
        loading={isSending}
        disabled={!canSend}
        onPress={onSendPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
