import { useTranslation } from '@/i18n/useTranslation';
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
  const { t, i18n } = useTranslation();
  const { member } = useMemberContext();
  const { open, dialog } = useMemberField(field);
  const title = t(`settings:${field}`);
  return (
    <>
      <ProfileFieldRow
        title={title}
        value={i18n.writeNumber(member[field] ?? 0, 1)}
        unit="h"
        onPress={open}
      />
      <EditHoursDialog {...dialog} title={title} minValue={0} maxValue={maxValue} />
    </>
  );
}
