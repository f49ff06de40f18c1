import { useNavigation } from '@react-navigation/native';
import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { LeaveRequestListItem } from '@/features/leave/LeaveRequestListItem';
import { EventCard } from '@/features/shifts/card/EventCard';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useEvents } from '@/features/shifts/events/useEvents';
import { refreshKeys } from '@/http/refreshQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { MainNavigatorRoute } from '@/routes/main';
import { useAppContext } from '@/session/AppContext';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { EmptyView } from '@/ui/display/EmptyView';
import { Icon } from '@/ui/Icon';
import { LongList } from '@/ui/list/LongList';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useIsLate } from '@/ui/useIsLate';
import { useLateParts } from '@/ui/useLateParts';
import { useToday } from '@/ui/useNow';
import { DayAttachmentItem } from '../dayNotes/DayAttachmentItem';
import { DayNoteItem } from '../dayNotes/DayNoteItem';
import { useDayAttachments, useDayNotes } from '../dayNotes/useDayNotes';
import { LimitErrorOverlay } from './LimitErrorOverlay';
import { type DayRow, getDayBounds, listDay, listLeave } from './listDay';
import { useScheduleLeaveRequests } from './useScheduleLeaveRequests';

const { grey, primary } = theme.colors;

/** So long the shifts wait for what stands above them. */
const PATIENCE = 1000;

const keyOf = ({ type, value }: DayRow) => (type === 'header' ? value : value._id);
const typeOf = ({ type }: DayRow) => type;

/** What people have left for a day, and its shifts. */
export function DayEventList({ forDate }: { forDate: DateTime }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const member = useCurrentMember();
  const display = useWorkspaceContext(
    ({ scheduleView }) => scheduleView.settings.nightShiftsDisplayedOn,
  );
  const { from, to } = getDayBounds(forDate);
  const { events, read, refreshEvents } = useEvents(from, to);
  const { bigDataError } = useAppContext();
  const notes = useDayNotes(forDate);
  const attachments = useDayAttachments(forDate);
  const filters = useWorkspaceContext(({ globalFilters }) => globalFilters);
  const leave = useScheduleLeaveRequests(from, to.endOf('day'), filters);
  // What came later would push the cards away from under the thumb, but nobody misses a shift for a note.
  const isWhole = !notes.isLoading && !attachments.isLoading && !leave.isLoading;
  const isLate = useIsLate(PATIENCE, filters);
  const isDrawn = !!events && (isLate || isWhole);
  const areMissing = [notes.isMissing, attachments.isMissing, leave.isMissing];
  const areLate = useLateParts(isDrawn, areMissing, filters);
  const parts: DayRow[][] = [
    notes.dayNotes.map((value) => ({ type: 'note', value })),
    attachments.dayAttachments.map((value) => ({ type: 'attachment', value })),
    listLeave(leave.leaveRequests, forDate),
  ];
  const rows = isDrawn
    ? [
        ...parts.filter((_, place) => !areLate[place]).flat(),
        ...listDay(events, forDate, display, member?._id),
        ...parts.filter((_, place) => areLate[place]).flat(),
      ]
    : undefined;

  const refresh = async () => {
    await Promise.all([
      notes.refreshDayNotes(),
      attachments.refreshDayAttachments(),
      refreshKeys([eventsService.getDayStatuses.key()]),
      refreshEvents(),
      leave.refreshLeaveRequests(),
    ]);
  };
  const open = ({ _id: eventId }: ScheduleEventWithRelations) =>
    navigation.navigate(MainNavigatorRoute.EventDetail, { eventId });
  if (bigDataError) return <LimitErrorOverlay error={bigDataError} />;
  return (
    <LongList
      data={rows}
      read={{ error: read.error, refresh }}
      keyOf={keyOf}
      typeOf={typeOf}
      renderRow={({ type, value }) => {
        if (type === 'header')
          return (
            <Text role="heading" weight="semiBold" size={16} style={styles.title}>
              {t(value)}
            </Text>
          );
        return (
          <View style={styles.card}>
            {type === 'note' && <DayNoteItem dayNote={value} showDate={false} />}
            {type === 'attachment' && <DayAttachmentItem dayAttachment={value} />}
            {type === 'leaveRequest' && (
              <LeaveRequestListItem
                leaveRequest={value}
                onPress={() =>
                  navigation.navigate(MainNavigatorRoute.LeaveRequestDetail, {
                    leaveRequestId: value._id,
                  })
                }
              />
            )}
            {type === 'event' && <EventCard event={value} date={forDate} onPress={open} />}
          </View>
        );
      }}
      header={<DayHeader forDate={forDate} />}
      besideFab
      empty={
        <EmptyView
          icon={<Icon name="material-community/calendar" size={50} color={grey[300]} />}
          text={t('schedule:emptyView')}
        />
      }
    />
  );
}

function DayHeader({ forDate }: { forDate: DateTime }) {
  const { t } = useTranslation();
  const isToday = useToday().equals(forDate);
  return (
    <View style={styles.header}>
      {isToday && (
        <Text weight="semiBold" color={primary[500]}>
          {t('schedule:today')}
        </Text>
      )}
      <Text weight="medium" color={grey[700]}>
        {forDate.toLocaleString(DateTime.DATE_MED_WITH_WEEKDAY)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, padding: 16, paddingBottom: 8 },
  title: { marginHorizontal: 16, marginTop: 6, marginBottom: 10 },
  card: { marginHorizontal: 16, marginBottom: 10 },
});
