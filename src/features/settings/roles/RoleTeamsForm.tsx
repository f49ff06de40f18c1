import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { withChanges } from '@/http/withChanges';
import { useTranslation } from '@/i18n/useTranslation';
import { useTeams } from '@/model/organisation/lists/useTeams';
import type { Member } from '@/model/organisation/Member';
import { useMember } from '@/model/organisation/members/useMember';
import type { MemberRoleType } from '@/model/organisation/members/MemberRoleType';
import { Checkbox } from '@/ui/controls/Checkbox';
import { StayingOpen } from '@/ui/form/StayingOpen';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { LongList } from '@/ui/list/LongList';
import { useNameOf } from '@/model/organisation/useNameOf';
import { RowGroupTitle } from '@/ui/layout/RowGroupTitle';
import { theme } from '@/ui/theme';
import { givenRoles } from './givenRoles';
import { RoleMemberHeader } from './RoleMemberHeader';
import { useChangeTeams } from './useChangeRole';

interface Props {
  type: MemberRoleType.SUPERVISOR | MemberRoleType.MANAGER;
  member: Member;
  onDone: () => void;
  /** Whether the person may change the role in these teams. */
  mayEdit?: (teamIds: string[]) => boolean;
  footer?: ReactElement;
}

const { grey, white } = theme.colors;
const noCheck = { headerRight: undefined };

/** In which teams somebody has the role. */
export function RoleTeamsForm({
  type,
  onDone,
  mayEdit = () => true,
  footer,
  member: listed,
}: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { data, teams, ...read } = useTeams();
  const { field, label } = givenRoles[type].ofTeams;
  // The list that led here may be of some time ago. What others change from the first tick on changes nothing unseen.
  const { member: current } = useMember(listed._id);
  const [seen, setSeen] = useState<Member>();
  const member = seen ?? current ?? listed;
  const { run, isRunning } = useChangeTeams(member, field, onDone);
  const [choices, setChoices] = useState<Partial<Record<string, boolean>>>({});
  const teamIds = [...new Set([...(member[field] ?? []), ...Object.keys(choices)])].filter(
    (id) => choices[id] ?? true,
  );
  async function save() {
    const failure = await run({ teamIds });
    if (failure instanceof ChangedByOthersError && 'teamIds' in failure.theirs)
      setSeen(withChanges(member, { [field]: failure.theirs.teamIds }));
  }
  return (
    <>
      {mayEdit(teamIds) ? (
        <HeaderCheck
          label={t('shared:actions.save')}
          loading={isRunning}
          onPress={() => void save()}
        />
      ) : (
        <NavigationOptions navigationOptions={noCheck} />
      )}
      {isRunning && <StayingOpen />}
      <LongList
        data={data && teams}
        read={read}
        keyOf={({ _id }) => _id}
        header={
          <View style={styles.header}>
            <RoleMemberHeader {...{ type, member, teams }} />
            <RowGroupTitle>{t(label)}</RowGroupTitle>
          </View>
        }
        renderRow={(team) => (
          <Checkbox
            value={team._id}
            checked={teamIds.includes(team._id)}
            disabled={isRunning || !mayEdit([team._id])}
            onPress={() => {
              setSeen(seen ?? current);
              setChoices({ ...choices, [team._id]: !teamIds.includes(team._id) });
            }}
            style={styles.team}
          >
            {nameOf(team)}
          </Checkbox>
        )}
        footer={footer}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24, paddingTop: 16 },
  team: { borderBottomWidth: 1, borderColor: grey[200], backgroundColor: white },
});
