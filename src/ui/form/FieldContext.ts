import { createContext, type Ref } from 'react';
import type { TextInput } from 'react-native';

interface Field {
  /** The id of the line that shows the field's error, while it has one. */
  errorId?: string;
  /** Lets the wrapper focus the text input inside it. */
  inputRef: Ref<TextInput>;
}

/** What `FormField` shares with the input it wraps. */
export const FieldContext = createContext<Field | undefined>(undefined);
