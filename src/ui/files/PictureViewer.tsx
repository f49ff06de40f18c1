import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
import { Overlay } from '../overlay/Overlay';
import { theme } from '../theme';

interface Props {
  /** Nothing is shown without one. */
  url: string | undefined;
  onClose: () => void;
}

/** One picture in the whole window. */
export function PictureViewer({ url, onClose }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Overlay visible={!!url} onDismiss={onClose} label={t('shared:actions.viewPicture')}>
      <View style={[styles.window, { paddingTop: top }]}>
        <Image source={{ uri: url }} alt="" resizeMode="contain" style={styles.picture} />
        <IconButton
          icon="material-community/close"
          label={t('close')}
          color={theme.colors.white}
          onPress={onClose}
          style={[styles.close, { top: top + 8 }]}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.black },
  picture: { flex: 1, width: '100%' },
  close: { position: 'absolute', end: 8, backgroundColor: `${theme.colors.black}80` },
});
