import type { TextInputKeyPressEvent } from 'react-native';

/** Whether a key sends the lines that are written; on a phone's keyboard none does. */
export const isSubmitKey = (_event: TextInputKeyPressEvent): boolean => false;
