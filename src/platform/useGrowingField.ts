import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** A phone's field grows with its lines by itself. */
export const useGrowingField = (_field: RefObject<TextInput | null>, _text: string): void =>
  undefined;
