import { StyleSheet, View } from 'react-native';
import { keyOf } from '@/http/reading';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Member } from '@/model/organisation/Member';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import { useWrite } from '@/http/useWrite';
import { decide } from '@/ui/form/decide';
import { Icon } from '@/ui/Icon';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useMemberContext } from '../MemberContext';

const { grey, highlight, white } = theme.colors;

export function PendingInvitation() {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const { member } = useMemberContext();
  const { _id, joinGroupSentAtDateTime: sentAt } = member;
  const { getById } = useMembersApi();
  const { run, isRunning } = useWrite({
    write: () =>
      decide<Member, Member, unknown>({
        shown: member,
        load: () => getById(_id),
        read: ({ joinGroupSentAt }) => joinGroupSentAt,
        isDone: (now) => !!now && now.joinGroupSentAt !== member.joinGroupSentAt,
        send: () => memberService.resendGroupInvitation(_id),
      }),
    mayRepeat: true,
    invalidates: [keyOf(memberEndpoints.get, _id)],
  });
  return (
    <RowGroup title={t('settings:connexionInformation')}>
      <View style={styles.notice}>
        <Icon name="material-community/alert" size={24} color={highlight.medium} />
        <Text style={styles.text}>{t('settings:notJoined')}</Text>
      </View>
      <ProfileActionButton
        title={t('settings:resendInvitation')}
        isLoading={isRunning}
        onPress={() => void run()}
      />
      {sentAt && (
        <View style={styles.notice}>
          <Text color={grey[700]} style={styles.text}>
            {t('settings:lastInvitation', { date: formatDateAndTime(sentAt) })}
          </Text>
        </View>
      )}
    </RowGroup>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 4, padding: 16, backgroundColor: white },
  text: { textAlign: 'center' },
});
