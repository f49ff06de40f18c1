import { createContext, use } from 'react';
import { StyleSheet, Text as NativeText, type TextProps, type TextStyle } from 'react-native';
import { textScale } from '@/platform/textScale';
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
  const isFixed = textScale === 1 || rest.allowFontScaling === false;
  const text = (
    <NativeText {...rest} style={isFixed ? [own, style] : scaled([own, style])}>
      {children}
    </NativeText>
  );
  return typeof children === 'string' ? text : <OuterFont value={family}>{text}</OuterFont>;
}

function scaled(style: TextProps['style']) {
  const { ...flat } = StyleSheet.flatten(style);
  if (flat.fontSize) flat.fontSize *= textScale;
  if (flat.lineHeight) flat.lineHeight *= textScale;
  return flat;
}
