import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { Member } from '@/model/organisation/Member';
import { readInstant } from '@/model/time/instants';
import { Text } from '../Text';
import { theme } from '../theme';
import { MemberAvatar } from './MemberAvatar';

const { grey, white } = theme.colors;

interface Props {
  isFirst: boolean;
  member: Member;
  /** In epoch milliseconds, as `answeredAt`. */
  seenAt?: number;
  answeredAt?: number;
}

/** A member, and when he or she has seen or answered something. */
export function AnnouncementMemberRow({ isFirst, member, seenAt, answeredAt }: Props) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const line = (label: string, at?: number) =>
    !!at && (
      <Text size={12} color={grey[700]}>
        {`${label} ${formatDateAndTime(readInstant(at))}`}
      </Text>
    );
  return (
    <View style={[styles.row, !isFirst && styles.divided]}>
      <MemberAvatar member={member} />
      <View style={styles.texts}>
        <Text weight="medium">{member.fullName}</Text>
        {line(t('announcement:detail.seenOn'), seenAt)}
        {line(t('announcement:detail.answeredAt'), answeredAt)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: white,
  },
  divided: { borderTopWidth: 1, borderColor: grey[200] },
  texts: { flex: 1, gap: 2 },
});
