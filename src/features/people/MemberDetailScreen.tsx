import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { refreshQueries } from '@/http/refreshQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { useMember } from '@/model/organisation/members/useMember';
import { useMemberRight } from '@/session/company/useMemberRight';
import { usePermissions } from '@/session/company/usePermissions';
import { useAccount } from '@/session/useAccount';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { TabPages } from '@/ui/layout/TabPages';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { MemberFileTab } from './file/MemberFileTab';
import { MemberContext } from './MemberContext';
import { MemberMenu } from './MemberMenu';
import { MemberPreferencesTab } from './preferences/MemberPreferencesTab';
import { MemberProfileTab } from './profile/MemberProfileTab';

type Props = { route: { params: { memberId: string } } };

/** The page of a member, one's own or a colleague's: what is on it follows from the viewer's rights. */
export default function MemberDetailScreen({ route: { params } }: Props) {
  const { t } = useTranslation();
  const { member, read } = useMember(params.memberId);
  const isOwn = usePermissions().getIsCurrentUser(params.memberId);
  const name = member?.fName;
  const title = isOwn ? t('members:myProfile') : name && t('members:memberProfile', { name });
  return (
    <Screen backgroundColor={theme.colors.grey[100]}>
      {title && <NavigationOptions navigationOptions={{ title }} />}
      {member ? (
        <>
          {isOwn && <MemberMenu member={member} />}
          {/* A notification may open somebody else's page in place of this one. */}
          <MemberPage key={member._id} member={member} isOwn={isOwn} />
          {read.error && <StaleNotice error={read.error} />}
        </>
      ) : (
        <NotLoaded {...read} leadsBack />
      )}
    </Screen>
  );
}

interface PageProps {
  member: MemberWithFutureChanges;
  isOwn: boolean;
}

/** Whatever is read about a member is kept under the id of the membership or of the account. */
const refreshAbout = ({ _id, accountId = _id }: MemberWithFutureChanges) =>
  refreshQueries({
    predicate({ queryKey }) {
      const key = JSON.stringify(queryKey);
      return key.includes(_id) || key.includes(accountId);
    },
  });

function MemberPage({ member, isOwn }: PageProps) {
  const { t } = useTranslation();
  const { getHasPermission } = usePermissions();
  const may = useMemberRight(member);
  const canEditHrFile = may(PermissionCode.EDIT_HR, ResourceTypeCode.TEAM_MEMBER);
  const canSeeAccount =
    isOwn || canEditHrFile || getHasPermission(PermissionCode.EDIT, ResourceTypeCode.GROUP);
  const { account } = useAccount(canSeeAccount ? member.accountId : undefined);

  const scroll = (children: ReactNode, hasFields = false) => (
    <RefreshScrollView
      hasFields={hasFields}
      onRefresh={() => refreshAbout(member)}
      contentContainerStyle={styles.tab}
    >
      {children}
    </RefreshScrollView>
  );
  const profile = {
    name: 'Profile',
    title: t('members:profile'),
    content: scroll(<MemberProfileTab />),
  };
  const file = { name: 'File', title: t('members:file'), content: scroll(<MemberFileTab />, true) };
  const preferences = {
    name: 'Preferences',
    title: t('members:preferences'),
    content: scroll(<MemberPreferencesTab />),
  };
  return (
    <MemberContext value={{ member, account }}>
      {canEditHrFile || isOwn ? (
        <TabPages tabs={canEditHrFile ? [profile, file, preferences] : [profile, preferences]} />
      ) : (
        profile.content
      )}
    </MemberContext>
  );
}

const styles = StyleSheet.create({ tab: { flexGrow: 1, paddingBottom: 20 } });
