import type { TextProps } from 'react-native';

/** For a title with a `maxHeight`: letters as large as that holds, on two lines rather than tiny. */
export const shrinkToFit: TextProps = { adjustsFontSizeToFit: true, numberOfLines: 2 };
