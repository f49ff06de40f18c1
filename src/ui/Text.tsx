import { createContext, use } from 'react';
import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { textScale } from '@/platform/textScale';
import { isLarge, letterScale } from './letterScale';
import { type FontFamily, type FontWeight, theme } from './theme';

interface Props extends TextProps {
  font?: FontFamily;
  weight?: FontWeight;
  size?: number;
  color?: string;
}

/** The font of the text around; a nested text takes over whatever it does not set itself. */
const OuterFont = createContext<FontFamily | undefined>(undefined);

export function Text({ font, weight, size, color, style, children, ...rest }: Props) {
  const outerFont = use(OuterFont);
  const nested = outerFont !== undefined;
  const family = font ?? outerFont ?? 'inter';
  const own: TextStyle = {};
  if (!nested || font || weight) Object.assign(own, theme.customFonts[family][weight ?? 'regular']);
  if (!nested || size !== undefined) own.fontSize = size ?? 14;
  if (!nested || color !== undefined) own.color = color ?? theme.colors.grey[800];
  const scale =
    rest.allowFontScaling === false
      ? 1
      : Math.min(textScale, rest.maxFontSizeMultiplier ?? Infinity);
  // A line of large letters holds half as much. What may not grow has the place of one line.
  const needsMore =
    rest.numberOfLines === 1 && !rest.maxFontSizeMultiplier && isLarge(letterScale());
  const text = (
    <NativeText
      // The parts of a screen: its title says that it is one.
      aria-level={rest.role === 'heading' ? 2 : undefined}
      {...rest}
      numberOfLines={needsMore ? 2 : rest.numberOfLines}
      style={scale === 1 ? [own, style] : scaled([own, style], scale)}
    >
      {children}
    </NativeText>
  );
  return typeof children === 'string' ? text : <OuterFont value={family}>{text}</OuterFont>;
}

function scaled(style: TextProps['style'], scale: number) {
  const { ...flat } = StyleSheet.flatten(style);
  if (flat.fontSize) flat.fontSize *= scale;
  if (flat.lineHeight) flat.lineHeight *= scale;
  return flat;
}
