import { useIsFocused } from '@react-navigation/native';
import { Shield } from '../overlay/Shield';

/**
 * Lies over a button of a bar while its screen comes to the front. The screen that has just closed had its
 * button in the same place: pressed twice, it would also close or send what lay beneath.
 */
export const HeaderShield = () => useIsFocused() && <Shield />;
