import type { Editing } from '@/ui/overlay/EditDialog';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

interface Props extends Editing<string> {
  title: string;
  textAffix: string;
  multiline?: boolean;
  required?: boolean;
}

export const EditTextDialog = ({ required = false, ...dialog }: Props) => (
  <EditValueDialog {...dialog} isValid={(text) => !required || !!text.trim()} />
);
