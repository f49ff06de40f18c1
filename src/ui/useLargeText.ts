import { useWindowDimensions } from 'react-native';
import { textScale } from '@/platform/textScale';

/** Whether the reader has texts so large that what stands side by side would break their words. */
export const useLargeText = (): boolean => useWindowDimensions().fontScale * textScale > 1.3;
