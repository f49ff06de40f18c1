/*
 * Draws a note of the day, and provides the `DayBox` that the attachments use as well. The box
 * puts an icon and a title above whatever content it is given, and adds the date to the title if
 * there is one. The text of a note can be selected, as it is not inside a button.
 */
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { keepTogether } from '@/model/formatting/keepTogether';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { Note } from './endpoints';

const { grey, white } = theme.colors;

interface Props {
  dayNote: Note;
  showDate: boolean;
}

export function DayNoteItem({ dayNote, showDate }: Props) {
  const { t } = useTranslation();
  const { note, createdByMember, dateTime } = dayNote;
  return (
    <DayBox
      icon="material-community/file-document-outline"
      title={t('event:note.from', { member: createdByMember?.fullName ?? '' })}
      date={showDate ? dateTime : undefined}
    >
      <Text selectable>{note}</Text>
    </DayBox>
  );
}

interface BoxProps {
  icon: string;
  /** Whose it is. */
  title: string;
  /**
   * Leaving it out is how a caller hides the date, as `DayNoteItem` does when `showDate` is false.
   */
  date?: number;
  children: ReactNode;
}

/** What notes and files of a day look like. */
export function DayBox({ icon, title, date, children }: BoxProps) {
  const readTime = useCompanyTime();
  // Read in the company's time, so the day does not depend on the device's zone. A missing date
  // leaves `day` undefined and the title stands alone; a date turns "Title" into something like
  // "Title - Oct 14, 2023" in American English.
  const day = date && keepTogether(readTime(date).toLocaleString(DateTime.DATE_MED));
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <Icon inText name={icon} size={18} color={grey[700]} />
        <Text weight="bold" style={styles.title}>
          {day ? `${title} - ${day}` : title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
    backgroundColor: white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
});
