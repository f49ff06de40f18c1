import { useVideoPlayer, VideoView } from 'expo-video';
import { StyleSheet } from 'react-native';

/** The first picture of a video, which covers the place around it. */
export function VideoStill({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri);
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      // The other kind of surface pays no heed to round corners, nor to what lies over it.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
}
