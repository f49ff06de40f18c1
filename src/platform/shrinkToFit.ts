import type { TextProps } from 'react-native';

/** For a text on one line: letters as small as it takes to show all of it. */
export const shrinkToFit: TextProps = { adjustsFontSizeToFit: true, minimumFontScale: 0.5 };
