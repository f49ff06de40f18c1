import { DateTime } from 'luxon';
import { useLocalization } from '@/model/formatting/useLocalization';
import { DayPicker } from '@/ui/controls/DayPicker';
import type { Editing } from '@/ui/overlay/EditDialog';
import { ProfileFieldRow } from './ProfileFieldRow';

interface Props {
  title: string;
  /** Shown and picked by the calendar of its own zone. */
  date?: DateTime;
  placeholder: string;
  disabled?: boolean;
  isSaving: boolean;
  open: () => void;
  dialog: Pick<Editing<never>, 'visible' | 'onDismiss'>;
  onPick: (date: DateTime) => unknown;
}

/** A day that is known of a person; it takes what `useEditInPlace` gives. */
export function DateFieldRow({ date, open, dialog, onPick, ...row }: Props) {
  const { formatDate } = useLocalization();
  return (
    <>
      <ProfileFieldRow {...row} value={date && formatDate(date)} onPress={open} />
      <DayPicker
        isVisible={dialog.visible}
        day={date}
        onPick={(day) => void onPick((date ?? DateTime.local()).set(day))}
        onClose={dialog.onDismiss}
      />
    </>
  );
}
