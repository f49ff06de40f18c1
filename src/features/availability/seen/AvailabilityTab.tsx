import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import {
  type DateAvailability,
  DateAvailabilityTypes,
} from '@/model/scheduling/availability/DateAvailability';
import type { WeekDayAvailability } from '@/model/scheduling/availability/WeekDayAvailability';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { AvailabilityModalRoute, type AvailabilityParams } from '@/routes/availability';
import { MainNavigatorRoute, type MainParams } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ReplacementsRow } from '../display/ReplacementsRow';
import { WeeksList } from '../weeks/WeeksList';
import { DateAvailabilityListItem } from './DateAvailabilityListItem';
import { SectionTitle } from './SectionTitle';

const { grey, primary, white } = theme.colors;

interface Props {
  member: { _id: string; teamIds?: string[] };
  canChangeAvailabilities: boolean;
  /** The weekly availability in force; null when none was ever recorded. */
  dayAvailabilities: WeekDayAvailability | null;
  /** In the order in which they begin; absent until they are known. */
  dateAvailabilities: readonly DateAvailability[] | undefined;
  leaveRequests: readonly LeaveRequest[];
  readDates: Pick<Read<unknown>, 'error' | 'refresh'>;
}

/** The usual weeks of a member, and what will differ from them. */
export function AvailabilityTab({
  member,
  canChangeAvailabilities,
  dayAvailabilities: weekly,
  dateAvailabilities,
  leaveRequests,
  readDates,
}: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<AvailabilityParams & MainParams>>();

  const open = ({ _id, type, parentId }: DateAvailability) =>
    type === DateAvailabilityTypes.LEAVE_REQUEST && parentId
      ? navigation.navigate(MainNavigatorRoute.LeaveRequestDetail, { leaveRequestId: parentId })
      : navigation.navigate(AvailabilityModalRoute.Detail, {
          availabilityId: _id,
          availabilityType: AvailabilityType.DateAvailability,
        });
  return (
    <>
      {weekly && (
        <>
          <WeeksList weeks={weekly.weeks} />
          <SectionTitle>{t('availability:notes')}</SectionTitle>
          <Text style={styles.centred}>{weekly.note || t('availability:emptyNotes')}</Text>
          <ReplacementsRow availability={weekly} />
        </>
      )}
      <SectionTitle
        action={
          <IconButton
            icon="material-community/plus"
            label={t('availability:addException.title')}
            color={primary[500]}
            disabled={!canChangeAvailabilities}
            onPress={() =>
              navigation.navigate(AvailabilityModalRoute.Exception, {
                forMemberId: member._id,
                forMemberTeamIds: member.teamIds,
              })
            }
          />
        }
      >
        {t('availability:exceptions')}
      </SectionTitle>
      {!dateAvailabilities && <NotLoaded {...readDates} />}
      {dateAvailabilities?.length === 0 && (
        <Text style={styles.centred}>{t('availability:emptyExceptions')}</Text>
      )}
      {dateAvailabilities?.map((exception, index) => (
        <View key={exception._id} style={index > 0 && styles.line}>
          <DateAvailabilityListItem
            availability={exception}
            leaveRequests={leaveRequests}
            onPress={() => open(exception)}
          />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  line: { borderTopWidth: 1, borderColor: grey[200] },
  centred: { padding: 16, textAlign: 'center', backgroundColor: white },
});
