import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NoResults } from '@/ui/display/NoResults';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { MembersByInitial } from '@/ui/selection/MembersByInitial';
import { useTypedSearch } from '@/ui/useSearched';
import { MemberListItem } from '@/features/people/directory/MemberListItem';
import { useMembersInfinite } from '@/features/people/directory/useMembersInfinite';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { givenRoles } from './givenRoles';
import { useChangeRole } from './useChangeRole';
import { useConfirm } from './useConfirm';

/** Who gets the role: for one that holds in teams, these are asked next. */
export default function RoleAddScreen({
  route: {
    params: { type },
  },
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.RolesAdd>) {
  const { t } = useTranslation();
  const confirm = useConfirm();
  const { run, isRunning } = useChangeRole(useCloseSaved());
  const [search, setSearch] = useState('');
  const { members, skills, read } = useMembersInfinite({
    searchQuery: useTypedSearch(search),
    byName: true,
  });

  const choose = (member: Member) => {
    if (type === MemberRoleType.ADMIN)
      confirm(
        `${t('roles.upgradeAdministrator')}: ${member.fullName}`,
        () => void run(member, { isAdmin: true }),
      );
    else navigation.push(SettingsRoute.RolesSelect, { member, type });
  };
  return (
    <Screen>
      <NavigationOptions navigationOptions={{ title: t(givenRoles[type].add) }} />
      <SearchBar value={search} onChangeText={setSearch} />
      <View style={styles.list}>
        <MembersByInitial
          members={members}
          read={read}
          search={search}
          renderItem={(member) => <MemberListItem {...{ member, skills }} onPress={choose} />}
          ListEmptyComponent={<NoResults />}
        />
        {isRunning && <LoadingOverlay />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
