import { StyleSheet, View } from 'react-native';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member, SimplifiedMember } from '@/model/organisation/Member';
import { everybodyQuery } from '@/model/organisation/members/everybodyQuery';
import { ChoiceTile } from '@/ui/controls/ChoiceTile';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';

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
  return (
    <View style={styles.row}>
      <MemberAvatar member={member} size={40} />
      {isFixed ? (
        <Text size={16} style={styles.field}>
          {`${member?.fName ?? ''} `}
          <Text size={16} weight="medium">
            {member?.lName}
          </Text>
        </Text>
      ) : (
        <View style={styles.field}>
          <ChoiceTile
            hasArrow
            title={t('tsl.member')}
            sheetTitle={t('leaveRequests:create.selectMember')}
            label={member?.fullName}
            options={everybody.data ?? []}
            read={everybody}
            describe={({ fullName }) => fullName}
            isMarked={({ _id }) => _id === member?._id}
            searchable
            onChoose={onChoose}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
});
