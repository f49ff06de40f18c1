import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderCheck } from '../header/HeaderCheck';
import { Screen } from '../Screen';
import { FormSubmitContext } from './FormSubmitContext';

interface Props {
  /** Rows, each with its own space below. */
  children: ReactNode;
  /** What the check above the form does. */
  label: string;
  isBusy: boolean;
  onSubmit: () => void;
  /** Another button above the form. */
  headerButton?: ReactNode;
}

/** A form that fills the screen, row by row. */
export const FormScreen = ({ children, label, isBusy, onSubmit, headerButton }: Props) => (
  <Screen scroll isBusy={isBusy} style={styles.page}>
    <HeaderCheck before={headerButton} label={label} loading={isBusy} onPress={onSubmit} />
    <FormSubmitContext value={onSubmit}>{children}</FormSubmitContext>
  </Screen>
);

const styles = StyleSheet.create({ page: { padding: 16 } });
