import type { TextInputKeyPressEvent } from 'react-native';
import { hasThumb } from './hasThumb';

/** What a key means while a word is put together; Safari then says no more that it is. */
const ACCEPTS_WORD = 229;

export function isSubmitKey(event: TextInputKeyPressEvent): boolean {
  const { key, keyCode, shiftKey } = event.nativeEvent as unknown as KeyboardEvent;
  return !hasThumb && key === 'Enter' && keyCode !== ACCEPTS_WORD && !shiftKey;
}
