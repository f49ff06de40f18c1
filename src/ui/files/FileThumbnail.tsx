import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { VideoStill } from '@/platform/VideoStill';
import { Icon } from '../Icon';
import { usePicture } from '../people/usePicture';
import { theme } from '../theme';

interface Props {
  uri: string;
  isVideo?: boolean;
  /** Stands for what cannot be shown as a picture. */
  icon?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A small picture, also of a video. It covers the place that its style gives it. Another file needs another
 * key: the address of one may change with each answer, and what is shown already is not fetched again.
 */
export function FileThumbnail({ uri, isVideo = false, icon, style }: Props) {
  const [firstUri] = useState(uri);
  const first = usePicture(isVideo ? undefined : firstUri);
  const latest = usePicture(isVideo || uri === firstUri ? undefined : uri);
  const picture = first ?? latest;
  return (
    <View style={[styles.frame, style]}>
      {picture && <Image {...picture} alt="" resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {!picture && !isVideo && !!icon && (
        <Icon name={icon} size={40} color={theme.colors.grey[600]} />
      )}
      {isVideo && !!firstUri && <VideoStill uri={firstUri} />}
      {isVideo && (
        <View style={styles.play}>
          <Icon name="material-community/play" size={28} color={theme.colors.grey[800]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.colors.grey[200],
  },
  play: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${theme.colors.white}CC`,
  },
});
