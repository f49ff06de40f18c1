import { StyleSheet, View } from 'react-native';
import {
  type MemberQualificationsWithRelations,
  useMemberQualifications,
} from '@/features/shifts/qualifications/useMemberQualifications';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScreenProps } from '@/routes/main';
import type { SettingsParams, SettingsRoute } from '@/routes/people';
import { EmptyView } from '@/ui/display/EmptyView';
import { Icon } from '@/ui/Icon';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { black, grey } = theme.colors;

/** What a member is qualified for, and until when. */
export default function MemberQualificationListScreen({
  route,
}: ScreenProps<SettingsParams, SettingsRoute.MemberQualification>) {
  const { t } = useTranslation();
  const { memberQualificationsWithRelations, read } = useMemberQualifications(
    route.params.forMemberId,
  );
  return (
    <Screen>
      <LongList
        data={read ? memberQualificationsWithRelations : []}
        read={read}
        keyOf={({ _id }) => _id}
        renderRow={(held) => <MemberQualificationListItem memberQualification={held} />}
        empty={
          <EmptyView
            icon={<Icon name="custom/qualification" size={85} color={grey[300]} />}
            // Whoever may not know does not read that there are none.
            text={t(read ? 'qualifications:list.emptyView' : 'qualifications:list.nd')}
          />
        }
      />
    </Screen>
  );
}

function MemberQualificationListItem({
  memberQualification: { qualification, fromDate, toDate },
}: {
  memberQualification: MemberQualificationsWithRelations;
}) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const nameOf = useNameOf();
  const readTime = useCompanyTime();
  const renderDate = (label: string, date?: number) => (
    <View style={styles.line}>
      <Text color={black}>{label}</Text>
      <Text color={grey[700]} style={styles.date}>
        {date ? formatDateAndTime(readTime(date)) : t('qualifications:list.nd')}
      </Text>
    </View>
  );
  return (
    <View style={styles.row}>
      <Text weight="bold" color={black}>
        {nameOf(qualification)}
      </Text>
      {renderDate(t('qualifications:list.fromDate'), fromDate)}
      {renderDate(t('qualifications:list.toDate'), toDate)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  date: { flexShrink: 1, textAlign: 'right' },
});
