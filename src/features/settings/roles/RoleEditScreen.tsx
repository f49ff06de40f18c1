import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode, ResourceTypeCode } from '@/model/account/PermissionRole';
import { useCurrentMember } from '@/model/account/SessionContext';
import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { usePermissions } from '@/session/company/usePermissions';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { givenRoles } from './givenRoles';
import { RoleMemberHeader } from './RoleMemberHeader';
import { RoleTeamsForm } from './RoleTeamsForm';
import { type RoleChange, useChangeRole } from './useChangeRole';
import { useConfirm } from './useConfirm';

/** Somebody's role: in which teams it holds, and the ways to give more or to take it back. */
export default function RoleEditScreen({
  route: {
    params: { member, type },
  },
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.RolesEdit>) {
  const { t } = useTranslation();
  const { getHasPermission } = usePermissions();
  const confirm = useConfirm();
  const { run, isRunning } = useChangeRole(useCloseSaved());
  const [asked, setAsked] = useState('');
  const { edit, revoke, revoked } = givenRoles[type];

  const renderAction = (title: string, change: RoleChange, destructive = false) => (
    <ProfileActionButton
      title={title}
      destructive={destructive}
      isLoading={isRunning && asked === title}
      onPress={() =>
        confirm(title, () => {
          setAsked(title);
          void run(member, change);
        })
      }
    />
  );
  const actions = useCurrentMember()?.isAdmin ? (
    <View style={styles.actions}>
      {type !== MemberRoleType.ADMIN &&
        renderAction(t('roles.upgradeAdministrator'), { isAdmin: true })}
      {renderAction(t(revoke), revoked, true)}
    </View>
  ) : undefined;
  return (
    <Screen backgroundColor={theme.colors.grey[100]}>
      <NavigationOptions navigationOptions={{ title: t(edit) }} />
      {type === MemberRoleType.ADMIN ? (
        <View style={styles.administrator}>
          <RoleMemberHeader type={type} member={member} teams={[]} />
          {actions}
        </View>
      ) : (
        <RoleTeamsForm
          {...{ type, member }}
          onDone={() => navigation.popTo(SettingsRoute.Main)}
          // Saved beside it, the teams would give back the role that is being taken.
          mayEdit={(teamIds) =>
            !isRunning &&
            getHasPermission(PermissionCode.EDIT, ResourceTypeCode.TEAM, undefined, teamIds)
          }
          footer={actions}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  administrator: { paddingTop: 16 },
  actions: { gap: 16, paddingVertical: 32 },
});
