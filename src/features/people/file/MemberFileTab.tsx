import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode } from '@/model/account/PermissionRole';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useMemberRight } from '@/session/company/useMemberRight';
import { RowGroup } from '@/ui/layout/RowGroup';
import { DateFieldRow } from '../fields/DateFieldRow';
import { EditTextDialog } from '../fields/EditTextDialog';
import { ProfileFieldRow } from '../fields/ProfileFieldRow';
import { useMemberField } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';
import { ClockingNotesList } from './ClockingNotesList';
import { EditDecimalDialog } from './EditDecimalDialog';
import { EmploymentStatusRow } from './EmploymentStatusRow';
import { HoursLimitRow } from './HoursLimitRow';
import { MemberNotesList } from './MemberNotesList';

/** On what terms somebody is employed, and what has been noted about them. */
export function MemberFileTab() {
  const { t } = useTranslation();
  const { formatMoney } = useLocalization();
  const { member } = useMemberContext();
  const canEditHr = useMemberRight(member)(PermissionCode.EDIT_HR);
  const code = useMemberField('code');
  const hiringDate = useMemberField('hiringDate');
  const wage = useMemberField('hourlyWage');
  return (
    <>
      <RowGroup title={t('settings:additionalInfo')}>
        <ProfileFieldRow
          title={t('settings:employeeID')}
          value={member.code}
          placeholder={t('notDefined')}
          disabled={!canEditHr}
          onPress={code.open}
        />
        <EmploymentStatusRow disabled={!canEditHr} />
        <DateFieldRow
          {...hiringDate}
          title={t('settings:hiringDate')}
          date={member.hiringDateDateTime}
          placeholder="-"
          onPick={(date) => hiringDate.dialog.onEditValue(date.toMillis())}
        />
        <ProfileFieldRow
          title={t('settings:hourlyWage')}
          value={formatMoney(member.hourlyWage ?? 0)}
          onPress={wage.open}
        />
        <HoursLimitRow field="maxHoursPerWeek" maxValue={7 * 24} />
        <HoursLimitRow field="maxHoursPerPayPeriod" maxValue={28 * 24} />
      </RowGroup>
      <MemberNotesList />
      <ClockingNotesList />
      <EditTextDialog
        {...code.dialog}
        title={t('settings:editEmployeeID')}
        textAffix={t('settings:employeeID')}
      />
      <EditDecimalDialog
        {...wage.dialog}
        title={t('settings:editHourlyWage')}
        textAffix={t('settings:hourlyWage')}
      />
    </>
  );
}
