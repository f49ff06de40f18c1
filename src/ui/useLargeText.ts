import { useWindowDimensions } from 'react-native';
import { textScale } from '@/platform/textScale';

/** Whether the reader has texts so large that what stands side by side would break their words. */
export const isLargeText = (fontScale: number): boolean => fontScale * textScale > 1.3;

export const useLargeText = (): boolean => isLargeText(useWindowDimensions().fontScale);
