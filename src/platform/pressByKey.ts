type Key = 'Enter' | ' ';

/** What makes a pressable that is no button answer its key. Phones do so by themselves. */
export const pressByKey = (_key: Key, _press?: () => void): object => ({});
