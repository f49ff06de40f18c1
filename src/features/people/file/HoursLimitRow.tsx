import { useTranslation } from '@/i18n/useTranslation';
import { formatHours } from '@/model/formatting/formatHours';
import { ProfileFieldRow } from '../fields/ProfileFieldRow';
import { useMemberField } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';
import { EditHoursDialog } from './EditHoursDialog';

interface Props {
  field: 'maxHoursPerWeek' | 'maxHoursPerPayPeriod';
  maxValue: number;
}

/** How long somebody works at most. */
export function HoursLimitRow({ field, maxValue }: Props) {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { open, dialog } = useMemberField(field);
  const title = t(`settings:${field}`);
  return (
    <>
      <ProfileFieldRow title={title} value={formatHours(member[field] ?? 0)} onPress={open} />
      <EditHoursDialog {...dialog} title={title} minValue={0} maxValue={maxValue} />
    </>
  );
}
