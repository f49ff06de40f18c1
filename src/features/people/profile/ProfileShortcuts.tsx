import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentAccount } from '@/model/account/SessionContext';
import { MainNavigatorRoute, type MainParams } from '@/routes/main';
import { type ProfileParams, SettingsRoute } from '@/routes/people';
import { useGroupModulesContext } from '@/session/company/GroupModulesProvider';
import { useDialogsContext } from '@/http/DialogsContext';
import { RowGroup } from '@/ui/layout/RowGroup';
import { SettingsMenuRow } from '@/ui/layout/SettingsMenuRow';
import { useMemberContext } from '../MemberContext';
import { useProfileRights } from './useProfileRights';

/** Ways to what else there is of the member. */
export function ProfileShortcuts() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { isOwn, canEditHr } = useProfileRights();
  const { showExpenses, showQualifications, showTimesheets } = useGroupModulesContext();
  const account = useCurrentAccount();
  const { alert } = useDialogsContext();
  const navigation = useNavigation<NativeStackNavigationProp<ProfileParams & MainParams>>();
  if (!isOwn && !canEditHr) return null;

  const ofMember = { forMemberId: member._id };
  const changePassword = () => {
    if (account?.hasPassword || account?._id !== member.accountId)
      return navigation.navigate(SettingsRoute.Password);
    alert(undefined, {
      title: t('settings:changePassword'),
      message: t('settings:changePasswordTooltip'),
      variant: 'error',
    });
  };
  const row = (title: string, icon: string, onPress: () => void) => (
    <SettingsMenuRow {...{ title, icon, onPress }} />
  );
  return (
    <RowGroup>
      {row(
        t(isOwn ? 'settings:myAvailability' : 'settings:availabilities'),
        'material-community/calendar-check-outline',
        () => navigation.navigate(MainNavigatorRoute.Availability, ofMember),
      )}
      {isOwn &&
        showExpenses &&
        row(t('settings:myExpenses'), 'custom/monetization', () =>
          navigation.navigate(SettingsRoute.MemberExpenses, ofMember),
        )}
      {row(
        t(isOwn ? 'settings:myLeaveRequests' : 'settings:leaveRequests'),
        'material/beach-access',
        () => navigation.navigate(MainNavigatorRoute.LeaveRequestList, ofMember),
      )}
      {isOwn &&
        showTimesheets &&
        row(t('settings:myTimesheet'), 'material/pending-actions', () =>
          navigation.navigate(MainNavigatorRoute.TimesheetList, ofMember),
        )}
      {showQualifications &&
        row(
          t(isOwn ? 'settings:myQualifications' : 'settings:qualifications'),
          'custom/qualification',
          () => navigation.navigate(SettingsRoute.MemberQualification, ofMember),
        )}
      {isOwn && row(t('settings:changePassword'), 'material-community/lock', changePassword)}
    </RowGroup>
  );
}
