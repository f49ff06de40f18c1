import { type ComponentType, type ReactNode, useId } from 'react';
import type { ColorValue, ViewProps } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { theme } from '../theme';

interface Props extends Pick<ViewProps, 'style' | 'testID'> {
  size?: number;
  color?: ColorValue;
  /** Paints the icon with its gradient, if it has one, in place of the colour. */
  masked?: boolean;
  width?: number;
  height?: number;
}

export type CustomIcon = ComponentType<Props>;

interface Look {
  /** Width and height of the drawing's own space. */
  viewBox?: [number, number];
  /** The colour when none is given: white unless set, "none" for nothing at all. */
  paint?: string;
  /** Sides that stay as they are at every size. */
  width?: number;
  height?: number;
  /** Where the gradient starts and ends, from top to bottom. */
  gradient?: [number, number];
  /** The drawing takes size and colour only. */
  bare?: boolean;
}

/** Makes an icon of an outline to be filled, or of what `drawing` returns for a colour. */
export function icon(
  drawing: string | ((color?: ColorValue) => ReactNode),
  { viewBox = [24, 24], paint = 'white', width, height, gradient, bare }: Look = {},
): CustomIcon {
  return function CustomIcon({ size, color = paint, masked, ...rest }) {
    // Every drawing on the page shares one space of names.
    const id = useId();
    const blended = masked && gradient;
    const fill = blended ? `url(#${id})` : color;
    return (
      <Svg
        width={width ?? size ?? viewBox[0]}
        height={height ?? size ?? viewBox[1]}
        viewBox={`0 0 ${viewBox.join(' ')}`}
        fill="none"
        {...(bare ? undefined : rest)}
      >
        {blended && (
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={0}
              x2={0}
              y1={gradient[0]}
              y2={gradient[1]}
            >
              <Stop offset={0} stopColor={theme.colors.primary[300]} />
              <Stop offset={1} stopColor={theme.colors.secondary[400]} />
            </LinearGradient>
          </Defs>
        )}
        {typeof drawing === 'string' ? <Path d={drawing} fill={fill} /> : drawing(color)}
      </Svg>
    );
  };
}
