import { createContext, type RefObject, use } from 'react';
import type { TextInput, View } from 'react-native';

/** What an input has to do with the value of the `FormField` around it. */
export interface Field<Value = unknown> {
  value: Value;
  /** For what is typed: an error waits until the person leaves the field. */
  onChange: (value: Value) => void;
  onBlur: () => void;
  /** For what one press decides: an error shows at once. */
  onSelect: (value: Value) => void;
  isInvalid: boolean;
  /** The id of the line that shows the error, while there is one. */
  errorId?: string;
  /** Gets the focus when a submit was refused because of this field, be it typed or chosen. */
  inputRef?: RefObject<TextInput | View | null>;
}

const nothing = () => undefined;

/** The app's inputs take from it what they are not given; outside of a form there is nothing to take. */
export const FieldContext = createContext<Field>({
  value: undefined,
  onChange: nothing,
  onBlur: nothing,
  onSelect: nothing,
  isInvalid: false,
});

export const useField = <Value>() => use(FieldContext) as Field<Value | undefined>;
