import { useSelected } from '@/ui/form/useForm';
import type { EventForm, EventManageFormValues } from '../values/EventManageFormValues';

/** How often a save was refused because of one of these fields, or 0 while they are right. */
export const useRefusals = (form: EventForm, names: (keyof EventManageFormValues)[]): number =>
  useSelected(form, ({ refusals, errors }) =>
    names.some((name) => name in errors) ? refusals : 0,
  );
