import { StyleSheet, View } from 'react-native';
import { FormGroup } from '../layout/FormGroup';
import { FormRow } from '../layout/FormRow';
import { FormField, type FormFieldProps } from './FormField';
import type { FieldPath } from './formPaths';

interface Props<Values extends object, Path extends FieldPath<Values>> extends Omit<
  FormFieldProps<Values, Path>,
  'errorStyle'
> {
  /** Without one the field lines up with those that have an icon. */
  icon?: string;
}

/** A field with its icon, which stays beside it when an error shows below. */
export const FieldRow = <Values extends object, Path extends FieldPath<Values>>({
  icon,
  children,
  ...field
}: Props<Values, Path>) => (
  <View style={styles.row}>
    <FormField<Values, Path> {...field} errorStyle={styles.error}>
      <FormRow icon={icon} iconMarginEnd emptyIcon={!icon} marginBottom="none">
        <FormGroup>{children}</FormGroup>
      </FormRow>
    </FormField>
  </View>
);

const styles = StyleSheet.create({ row: { marginBottom: 12 }, error: { marginStart: 30 } });
