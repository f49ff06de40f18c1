import { StyleSheet } from 'react-native';
import { useFailure } from '@/http/useFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Member } from '@/model/organisation/Member';
import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { useShowError } from '@/http/useShowError';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { givenRoles } from './givenRoles';
import { groupByRole } from './groupByRole';
import { RoleMemberHeader } from './RoleMemberHeader';
import { useMembersRoles } from './useMembersRoles';

const { OWNER, ADMIN, SUPERVISOR, MANAGER } = MemberRoleType;
const { grey } = theme.colors;

type Row = { type: MemberRoleType } & (
  { part: 'header'; count: number } | { part: 'member'; member: Member } | { part: 'footer' }
);

/** Who has which role, and what each one allows. */
export default function RolesListScreen({
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.RolesList>) {
  const { t, i18n } = useTranslation();
  const viewer = useCurrentMember();
  const group = useCurrentGroup();
  const { showActionSheet } = useActionSheet();
  const { teams } = useTeams();
  const { data, ...read } = useMembersRoles();
  useFailure(read, useShowError());

  const offered = viewer?.isAdmin
    ? ([ADMIN, SUPERVISOR, MANAGER] as const)
    : ([SUPERVISOR, MANAGER] as const);
  const offerRoles = () =>
    showActionSheet({
      options: [
        ...offered.map((type) => ({
          text: t(givenRoles[type].add),
          handler: () => navigation.push(SettingsRoute.RolesAdd, { type }),
        })),
        { text: t('actionsheet.cancel'), cancelOption: true },
      ],
    });

  const rows =
    data &&
    groupByRole(data, group?.masterAccountId, i18n.language).flatMap(({ type, members }): Row[] => [
      { type, part: 'header', count: members.length },
      ...members.map((member) => ({ type, part: 'member' as const, member })),
      { type, part: 'footer' },
    ]);

  function renderRow(row: Row) {
    const { type } = row;
    if (row.part === 'header')
      return (
        <Text role="heading" size={19} weight="bold" color={grey[700]} style={styles.header}>
          {type === OWNER ? t('roles.owner') : t(givenRoles[type].name, { count: row.count })}
        </Text>
      );
    if (row.part === 'footer')
      return type === OWNER ? (
        <></>
      ) : (
        <Text size={13} color={grey[700]} style={styles.footer}>
          {t(givenRoles[type].description)}
        </Text>
      );
    const { member } = row;
    const header = <RoleMemberHeader {...{ type, member, teams }} />;
    if (type === OWNER) return header;
    return (
      <PressableRow
        onPress={() => navigation.push(SettingsRoute.RolesEdit, { type, member })}
        style={styles.row}
      >
        {header}
      </PressableRow>
    );
  }
  return (
    <Screen backgroundColor={grey[100]}>
      {(viewer?.isAdmin || viewer?.isSupervisor) && (
        <NavigationOptions
          navigationOptions={{
            headerRight: () => (
              <IconButton
                icon="material-community/plus"
                label={t('shared:actions.add')}
                color={theme.colors.white}
                onPress={offerRoles}
              />
            ),
          }}
        />
      )}
      <LongList
        data={rows}
        read={read}
        keyOf={(row) => `${row.type} ${row.part === 'member' ? row.member._id : row.part}`}
        typeOf={({ part }) => part}
        renderRow={renderRow}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 32, paddingBottom: 16, paddingHorizontal: 16 },
  row: { borderBottomWidth: 1, borderColor: grey[200] },
  footer: { paddingVertical: 12, paddingHorizontal: 16 },
});
