import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/platform/filePicker';
import { useTranslation } from '@/i18n/useTranslation';
import { Chip } from '@/ui/display/Chip';
import { FileThumbnail } from '@/ui/files/FileThumbnail';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';

const { grey, white } = theme.colors;

interface Props {
  file: PickedFile;
  onDeleteFile: () => void;
}

/** The file that goes with the message, which can still be taken away. */
export function ChatAttachmentPreview({ file: { type, name, uri }, onDeleteFile }: Props) {
  const { t } = useTranslation();
  if (!/^(image|video)\//.test(type))
    return (
      <View style={styles.place}>
        <Chip
          size="medium"
          fullWidth
          startIcon="material-community/file-question-outline"
          onPressDelete={onDeleteFile}
        >
          {name}
        </Chip>
      </View>
    );
  return (
    <View style={styles.place}>
      <View style={styles.picture}>
        <FileThumbnail
          key={uri}
          uri={uri}
          isVideo={type.startsWith('video/')}
          icon="material-community/image"
          style={styles.thumbnail}
        />
        <IconButton
          icon="material/close"
          label={`${t('shared:actions.remove')}: ${name}`}
          size={18}
          color={white}
          onPress={onDeleteFile}
          style={styles.close}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', padding: 12, paddingBottom: 4 },
  picture: { width: '25%', minWidth: 90 },
  thumbnail: { width: '100%', height: 120, borderRadius: 8 },
  close: {
    position: 'absolute',
    top: 0,
    end: 0,
    transform: [{ scale: 0.75 }],
    backgroundColor: `${grey[900]}99`,
  },
});
