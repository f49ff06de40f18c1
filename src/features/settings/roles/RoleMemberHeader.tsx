import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import type { Team } from '@/model/organisation/Team';
import { useNameOf } from '@/model/organisation/useNameOf';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { givenRoles } from './givenRoles';

const { grey, success, white } = theme.colors;

interface Props {
  type: MemberRoleType;
  member: Member;
  /** Among them are those of the role. */
  teams: readonly Team[];
}

/** Somebody with a role, and where it holds. */
export const RoleMemberHeader = ({ type, member, teams }: Props) => (
  <View style={styles.row}>
    <MemberAvatar member={member} size={40} />
    <View style={styles.lines}>
      <Text size={17} weight="medium">
        {member.fullName}
      </Text>
      <RoleLabel {...{ type, member, teams }} />
    </View>
  </View>
);

function RoleLabel({ type, member, teams }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const isOwner = type === MemberRoleType.OWNER;
  const ofTeams = isOwner ? undefined : givenRoles[type].ofTeams;
  const teamIds = ofTeams && member[ofTeams.field];
  const names = teams.filter(({ _id }) => teamIds?.includes(_id)).map(nameOf);
  return (
    <Text size={13} color={success[700]}>
      {t(isOwner ? 'roles.owner' : givenRoles[type].name)}
      {names.length > 0 && <Text color={grey[700]}>{` ${t('of')} ${names.join(', ')}`}</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    backgroundColor: white,
  },
  lines: { flex: 1, gap: 3 },
});
