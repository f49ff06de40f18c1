import { useWindowDimensions } from 'react-native';
import { isLarge, letterScale } from './letterScale';

/** Whether the reader has texts so large that what stands side by side would break their words. */
export const useLargeText = (): boolean => isLarge(letterScale(useWindowDimensions().fontScale));
