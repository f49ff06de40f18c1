import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { extractFileContentType } from '@/ui/files/extractFileContentType';
import { FileName } from '@/ui/files/FileName';
import { FileThumbnail } from '@/ui/files/FileThumbnail';
import { MaterialFileIcons } from '@/ui/files/MaterialFileIcons';
import { openFile } from '@/platform/openFile';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';

interface Props {
  contentUrl: string;
  fileName: string;
  /** The corners of the bubble around. */
  corners: ViewStyle;
  onPressImage: (url: string) => void;
}

/** What was sent with a message: a picture, a video or the name of a file, which a press opens. */
export function ChatAttachmentView({ contentUrl, fileName, corners, onPressImage }: Props) {
  const { t } = useTranslation();
  // The address is signed: what it ends in is no file ending.
  const name = fileName || decodeName(contentUrl);
  const type = extractFileContentType(name);
  if (type === 'text/plain')
    return (
      <Pressable
        role="link"
        aria-label={name}
        onPress={() => void openFile(contentUrl)}
        style={styles.file}
      >
        <Icon name={MaterialFileIcons[type] ?? ''} color={theme.colors.grey[700]} />
        <FileName size={12} style={styles.name}>
          {name}
        </FileName>
      </Pressable>
    );
  const isVideo = type.startsWith('video/');
  return (
    <Pressable
      role="button"
      aria-label={isVideo ? name : `${t('shared:actions.viewPicture')}: ${name}`}
      onPress={() => (isVideo ? void openFile(contentUrl) : onPressImage(contentUrl))}
    >
      <FileThumbnail
        uri={contentUrl}
        isVideo={isVideo}
        icon={MaterialFileIcons[type]}
        style={[styles.picture, corners]}
      />
    </Pressable>
  );
}

function decodeName(url: string): string {
  const name = /([^/?#]*)(?:[?#].*)?$/.exec(url)?.[1] ?? '';
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

const styles = StyleSheet.create({
  file: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
  },
  name: { textDecorationLine: 'underline' },
  picture: { width: 125, height: 200 },
});
