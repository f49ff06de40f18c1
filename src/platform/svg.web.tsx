import type { ReactNode } from 'react';
import { type DimensionValue, View, type ViewProps } from 'react-native';

interface Props extends Pick<ViewProps, 'style' | 'testID' | 'onLayout'> {
  width?: DimensionValue;
  height?: DimensionValue;
  viewBox?: string;
  fill?: string;
  children?: ReactNode;
}

/** The browser draws SVG by itself; the phone's library would only weigh down the start. */
export function Svg({ width, height, viewBox, fill, style, testID, onLayout, children }: Props) {
  return (
    <View testID={testID} onLayout={onLayout} style={[{ width, height }, style]} aria-hidden>
      <svg width="100%" height="100%" viewBox={viewBox} fill={fill}>
        {children}
      </svg>
    </View>
  );
}

/** Draws a whole SVG document. */
export function SvgXml({ xml, width, height }: { xml: string; width: string; height: number }) {
  const source = `data:image/svg+xml,${encodeURIComponent(xml)}`;
  return <img alt="" src={source} style={{ width, height, objectFit: 'contain' }} />;
}

export const Circle = 'circle';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';
