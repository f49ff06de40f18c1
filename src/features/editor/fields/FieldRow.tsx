import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormField } from '@/ui/form/FormField';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';

interface Props {
  form: EventForm;
  name: keyof EventManageFormValues;
  /** Without one the field lines up with those that have an icon. */
  icon?: string;
  children: ReactNode;
}

/** A field with its icon, which stays beside it when an error shows below. */
export const FieldRow = ({ form, name, icon, children }: Props) => (
  <View style={styles.row}>
    <FormField form={form} name={name} errorStyle={styles.error}>
      <FormRow icon={icon} iconMarginEnd emptyIcon={!icon} marginBottom="none">
        <FormGroup>{children}</FormGroup>
      </FormRow>
    </FormField>
  </View>
);

const styles = StyleSheet.create({ row: { marginBottom: 12 }, error: { marginStart: 30 } });
