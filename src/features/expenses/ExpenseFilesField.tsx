import { useTranslation } from '@/i18n/useTranslation';
import { AttachmentsField } from '@/ui/files/AttachmentsField';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import type { ExpenseFormValues } from './useSaveExpense';

export function ExpenseFilesField({ form }: { form: FormStore<ExpenseFormValues> }) {
  const { t } = useTranslation();
  const files = useFormValue(form, 'files');
  return (
    <AttachmentsField
      placeholder={t('expenses:create.files')}
      selectedFiles={files}
      ofAnySize
      onSelectFile={(file) => form.setFieldValue('files', [...form.getState().values.files, file])}
      onDeleteFile={({ uri }) =>
        form.setFieldValue(
          'files',
          files.filter((file) => file.uri !== uri),
        )
      }
    />
  );
}
