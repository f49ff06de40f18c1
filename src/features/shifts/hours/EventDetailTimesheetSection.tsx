/*
 * Puts together the section on paid hours: the table of figures, the notes that go with them and
 * the clocking parameters, under a header of the Timesheet type. The notes come from two places,
 * the worked hours in the clocking answer and the event's own clocking record, and are merged into
 * one list.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useMember } from '@/model/organisation/members/useMember';
import type { GetClockingResponse } from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { NoteItem } from '@/ui/layout/NoteItem';
import { ClockingParameters } from './ClockingParameters';
import { HoursSection } from './HoursSection';
import { ClockingHeaderType } from './summarizeHours';
import { TimesheetTable } from './TimesheetTable';

interface Props {
  event: ScheduleEvent;
  clocking: GetClockingResponse;
}

/** What will be paid, and why. */
export const EventDetailTimesheetSection = (props: Props) => (
  <HoursSection {...props} clockingType={ClockingHeaderType.Timesheet}>
    <TimesheetTable {...props} />
    <Notes {...props} />
    <ClockingParameters event={props.event} />
  </HoursSection>
);

function Notes({ event, clocking: { workedHours } }: Props) {
  const { t } = useTranslation();
  const { note, noteMemberId, unpaidBreakNotTaken, unpaidBreakNotTakenReason } =
    event.clocking ?? {};
  // Without a note there is no author to look up, so the id is held back.
  const { member } = useMember(note && noteMemberId);
  // A reason counts only while the break is marked as not taken; without the mark it is dropped.
  const reason = unpaidBreakNotTaken ? unpaidBreakNotTakenReason : undefined;
  // Entries without text fall out in the filter. The last one also waits for its member, so the
  // note does not appear before its author is loaded. The titles serve as keys in the list and
  // have to differ.
  const notes = [
    { title: t('event:detail.employeeInNote'), note: workedHours?.in?.note },
    { title: t('event:detail.employeeOutNote'), note: workedHours?.out?.note },
    { title: t('event:detail.employeeUnpaidBreakNote'), note: reason },
    { title: t('event:detail.noteFrom', { member: member?.fullName }), note: member && note },
  ].filter((one) => one.note);
  if (!notes.length) return null;
  return (
    <View style={styles.notes}>
      {notes.map((one) => (
        <NoteItem
          key={one.title}
          {...one}
          fullWidth
          iconName="material-community/message-text"
          // Nowhere else can the rest be read.
          numberOfLines={0}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ notes: { gap: 10, padding: 16 } });
