import type { ComponentProps } from 'react';
import { EditValueDialog } from '@/ui/overlay/EditValueDialog';

type Props = Pick<
  ComponentProps<typeof EditValueDialog>,
  | 'visible'
  | 'title'
  | 'textAffix'
  | 'initialValue'
  | 'multiline'
  | 'isBusy'
  | 'onEditValue'
  | 'onDismiss'
> & {
  required?: boolean;
};

export const EditTextDialog = ({ required = false, ...dialog }: Props) => (
  <EditValueDialog {...dialog} isValid={(text) => !required || !!text.trim()} />
);
