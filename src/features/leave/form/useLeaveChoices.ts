import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import type { LeaveChoices, LeaveRequestFormValues } from './LeaveRequestFormValues';

/** Follows all that is chosen, and not what is typed: a letter of the reason draws its own field only. */
export const useLeaveChoices = (form: FormStore<LeaveRequestFormValues>): LeaveChoices => ({
  fromDate: useFormValue(form, 'fromDate'),
  toDate: useFormValue(form, 'toDate'),
  fromAllDay: useFormValue(form, 'fromAllDay'),
  toAllDay: useFormValue(form, 'toAllDay'),
  managerId: useFormValue(form, 'managerId'),
  typeId: useFormValue(form, 'typeId'),
  typed: useFormValue(form, 'typed'),
  approbation: useFormValue(form, 'approbation'),
  teamId: useFormValue(form, 'teamId'),
  skillId: useFormValue(form, 'skillId'),
  locationId: useFormValue(form, 'locationId'),
});
