import type { TextInputKeyPressEvent } from 'react-native';
import { hasThumb } from './hasThumb';

export function isSubmitKey(event: TextInputKeyPressEvent): boolean {
  const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
  return !hasThumb && key === 'Enter' && !shiftKey && !isComposing;
}
