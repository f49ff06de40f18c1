import type { CSSProperties } from 'react';

/** Some browsers draw nothing before they are told of a time. */
export const VideoStill = ({ uri }: { uri: string }) => (
  <video src={`${uri}#t=0.001`} preload="metadata" muted playsInline aria-hidden style={cover} />
);

const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
