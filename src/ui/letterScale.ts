import { PixelRatio } from 'react-native';
import { textScale } from '@/platform/textScale';

/** How much larger than usual the reader wants letters, by the settings of the phone or the browser. */
export const letterScale = (fontScale = PixelRatio.getFontScale()): number => fontScale * textScale;

/** From here on what stands side by side would break its words. */
export const isLarge = (scale: number): boolean => scale > 1.3;
