import type { TextStyle } from 'react-native';
import { textScale } from '@/platform/textScale';
import { theme } from './theme';

/** The letters of everything that is typed into; the box around shows the focus. */
export const inputStyle: TextStyle = {
  ...theme.customFonts.inter.regular,
  // Safari zooms into the page when a smaller text gets the focus.
  fontSize: 16 * textScale,
  color: theme.colors.grey[800],
  outlineStyle: 'solid',
  outlineWidth: 0,
};
