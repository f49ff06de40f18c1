import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FormSubmitContext } from './FormSubmitContext';

export interface FormProps {
  children: ReactNode;
  onSubmit: () => void;
  /** Whose password it sets, where no field says so: browsers keep the two together. */
  userName?: string;
  style?: StyleProp<ViewStyle>;
}

/** Fields that are sent together: the return key submits from any of them that leads to no other. */
export const Form = ({ children, onSubmit, style }: FormProps) => (
  <View style={style}>
    <FormSubmitContext value={onSubmit}>{children}</FormSubmitContext>
  </View>
);
