import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useTeams } from '@/model/organisation/lists/useTeams';
import { useNameOf } from '@/model/organisation/useNameOf';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { ValueRow } from '@/ui/layout/ValueRow';
import type { Editing } from '@/ui/overlay/EditDialog';
import { useMemberField } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';
import { useProfileRights } from '../useProfileRights';
import { FutureChangeHeader } from './FutureChangeHeader';
import { MemberRecordsSheet } from './MemberRecordsSheet';

export function MemberTeams() {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { teams, futureTeams } = useMemberContext().member;
  const { canEditHr } = useProfileRights();
  const { open, dialog } = useMemberField('teamIds');
  return (
    <>
      <RowGroup
        title={
          teams.length > 0 && (
            <FutureChangeHeader
              title={t('tsl.team_plural')}
              change="futureTeams"
              names={futureTeams?.map(nameOf)}
            />
          )
        }
      >
        {teams.map((team) => (
          <ValueRow key={team._id} title={nameOf(team)} size={17} />
        ))}
        {canEditHr && <ProfileActionButton title={t('settings:changeTeams')} onPress={open} />}
      </RowGroup>
      {canEditHr && <MemberTeamsSheet {...dialog} />}
    </>
  );
}

/** Offers the teams that the viewer answers for. */
function MemberTeamsSheet(sheet: Editing<string[]>) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const viewer = useCurrentMember();
  const { teams, ...read } = useTeams({ enabled: sheet.visible });
  const own = [...(viewer?.managedTeamIds ?? []), ...(viewer?.supervisedTeamIds ?? [])];
  return (
    <MemberRecordsSheet
      {...sheet}
      title={t('tsl.team_plural')}
      items={viewer?.isAdmin ? teams : teams.filter(({ _id }) => own.includes(_id))}
      label={nameOf}
      read={read}
    />
  );
}
