import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormSubmitContext } from './FormSubmitContext';

interface Props {
  children: ReactNode;
  onSubmit: () => void;
}

/** The column of a form; the return key submits from any field that leads to no other. */
export const FormFields = ({ children, onSubmit }: Props) => (
  <FormSubmitContext value={onSubmit}>
    <View style={styles.column}>{children}</View>
  </FormSubmitContext>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
