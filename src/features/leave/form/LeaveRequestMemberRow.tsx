import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member, SimplifiedMember } from '@/model/organisation/Member';
import { everybodyQuery } from '@/model/organisation/members/everybodyQuery';
import { Text } from '@/ui/Text';
import { PersonRow, PersonTile } from './PersonTile';

interface Props {
  member: SimplifiedMember | undefined;
  /** Employees ask for themselves only. */
  isFixed: boolean;
  onChoose: (member: Member) => void;
}

/** Who takes the leave. */
export function LeaveRequestMemberRow({ member, isFixed, onChoose }: Props) {
  const { t } = useTranslation();
  const everybody = useRead({ ...everybodyQuery, enabled: !isFixed });
  if (!isFixed)
    return (
      <PersonTile
        title={t('tsl.member')}
        sheetTitle={t('leaveRequests:create.selectMember')}
        person={member}
        options={everybody.data ?? []}
        read={everybody}
        onChoose={onChoose}
      />
    );
  return (
    <PersonRow person={member}>
      <Text size={16}>
        {`${member?.fName ?? ''} `}
        <Text size={16} weight="medium">
          {member?.lName}
        </Text>
      </Text>
    </PersonRow>
  );
}
