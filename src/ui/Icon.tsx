import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Glyph } from './Glyph';
import { customIcons } from './icons/customIcons';
import { letterScale } from './letterScale';
import { theme } from './theme';

export const IconSet = {
  Material: 'material',
  MaterialCommunity: 'material-community',
  Custom: 'custom',
} as const;

interface Props {
  /** The set, a slash and the icon's name there, as in "material/close". */
  name: string;
  color?: string;
  size?: number;
  /** It stands among words, and grows with them. */
  inText?: boolean;
  /** Its colour and font size win over `color` and `size`. */
  style?: StyleProp<TextStyle>;
  /** Paints the custom icons that have a gradient with it. */
  masked?: boolean;
}

export function Icon({
  name,
  color = theme.colors.grey[500],
  size = 20,
  inText,
  style,
  masked,
}: Props) {
  const [set, icon = ''] = name.split('/');
  const resolved: TextStyle = StyleSheet.flatten(style) ?? {};
  const drawn = {
    testID: name,
    size: (resolved.fontSize ?? size) * (inText ? letterScale() : 1),
    color: resolved.color ?? color,
    style: resolved,
  };
  if (set === IconSet.Custom) {
    const Drawing = Object.hasOwn(customIcons, icon) ? customIcons[icon] : undefined;
    return Drawing ? <Drawing {...drawn} masked={masked} /> : null;
  }
  if (set === IconSet.Material || set === IconSet.MaterialCommunity)
    return <Glyph set={set} name={icon} {...drawn} />;
  return null;
}

type IconDrawer = (props: { style?: StyleProp<TextStyle> }) => ReactNode;

/** What a component accepts as its icon: a name, a ready element, or a function that draws one. */
export type IconSource = string | ReactElement | IconDrawer | null | undefined;

export function renderIcon(icon: IconSource, style?: StyleProp<TextStyle>): ReactNode {
  if (typeof icon === 'string') return <Icon name={icon} style={style} />;
  if (isValidElement(icon)) return cloneElement(icon);
  return typeof icon === 'function' ? icon({ style }) : null;
}
