import { useRef } from 'react';
import type { ScrollView } from 'react-native';

/** Browsers do it by themselves. */
export function useFieldInView() {
  // Inside the object literal the React Compiler would call the hook only once.
  const ref = useRef<ScrollView>(null);
  return { ref };
}
