/*
 * Lays out the top of a dashboard: a failure if there is one, the latest announcement, today's
 * notes and attachments, the events to clock, and then the caller's children. Four reads feed it,
 * the caller's and three started here, and a placeholder stands in for the list until they have
 * settled or only the figures are still late. From then on the list stays mounted, and reloads or
 * failures change just what is within it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDashboardActivation } from '@/features/home/dashboard/useDashboardActivation';
import { DayAttachmentsList, DayNotesList } from '@/features/home/dayNotes/DayNotesList';
import { useDayAttachments, useDayNotes } from '@/features/home/dayNotes/useDayNotes';
import { useEventsToClock } from '@/features/clocking/useEventsToClock';
import { useFromPunchEnabled } from '@/features/clocking/useFromPunchEnabled';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { getErrorMessage } from '@/session/getErrorMessage';
import { FAB_SPACE } from '@/ui/FloatingButton';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { Text } from '@/ui/Text';
import { useIsLate } from '@/ui/useIsLate';
import { useToday } from '@/ui/useNow';
import { EventsToClockSection } from './EventsToClockSection';
import { type Announcement, LatestAnnouncementBanner } from './LatestAnnouncementBanner';
import { QuickActionsFab } from './QuickActionsFab';

/** How long the shifts wait for the figures, so that the announcement does not push them away. */
const PATIENCE = 1000;

interface Props {
  /** The figures, with which the latest announcement comes. */
  read: Pick<Read<{ announcement?: Announcement }>, 'data' | 'error' | 'isLoading' | 'refresh'>;
  /** What stands below today. */
  children: ReactNode;
}

/** What every dashboard begins with: what matters today. What has once been drawn stays in its place. */
export function DashboardScrollView({ read, children }: Props) {
  const { t } = useTranslation();
  const today = useToday();
  const notes = useDayNotes(today);
  const attachments = useDayAttachments(today);
  // eventToClock is taken out for the activation hook, so the section below, which gets the rest
  // by spread, does not receive it.
  const { read: clockRead, eventToClock, ...toClock } = useEventsToClock();
  const { fromPunchEnabled } = useFromPunchEnabled();
  const punchEnabled = !!useCurrentGroup()?.clockingSettings?.mobileEnabled;
  const [isOpen, setIsOpen] = useState(false);
  useDashboardActivation(eventToClock, clockRead.answeredAt);

  // The figures of another period bring the same announcement.
  const [known, setKnown] = useState(read.data);
  // Setting state while rendering makes React render again at once, and the comparison ends the
  // loop. While another period loads and data is undefined, the last announcement is kept.
  if (read.data && read.data !== known) setKnown(read.data);

  const isLate = useIsLate(PATIENCE);
  // Patience covers the figures alone. If they take three seconds, the list appears after one,
  // provided the other three reads are done; those are waited for however long they take.
  const isReady =
    !notes.isLoading &&
    !attachments.isLoading &&
    !clockRead.isLoading &&
    (isLate || !read.isLoading);
  const [isDrawn, setIsDrawn] = useState(isReady);
  // Goes to true and never back, so a read that loads again cannot swap the list for the
  // placeholder and lose the scroll position.
  if (isReady && !isDrawn) setIsDrawn(true);

  const refresh = async () => {
    await Promise.all([
      read.refresh(),
      clockRead.refresh(),
      notes.refreshDayNotes(),
      attachments.refreshDayAttachments(),
    ]);
  };
  // A failed read without data puts a banner with a retry into the list; one that still has older
  // data gets the notice outside it. Both can show at once, one for each read. If the two reads
  // fail alike, the error of the figures is the one told, as they come first.
  const reads = [read, clockRead];
  const missing = reads.find(({ data, error }) => error && !data)?.error;
  const stale = reads.find(({ data, error }) => error && data)?.error;
  return (
    <View style={styles.screen}>
      {isDrawn ? (
        <RefreshScrollView onRefresh={refresh} contentContainerStyle={styles.content}>
          {missing && (
            <AlertBanner
              severity="error"
              actions={[{ text: t('shared:actions.refresh'), onPress: () => void refresh() }]}
            >
              <Text role="alert">{getErrorMessage(missing)}</Text>
            </AlertBanner>
          )}
          <LatestAnnouncementBanner announcement={known?.announcement} />
          {!!notes.dayNotes.length && <DayNotesList dayNotes={notes.dayNotes} />}
          {!!attachments.dayAttachments.length && (
            <DayAttachmentsList dayAttachments={attachments.dayAttachments} />
          )}
          <EventsToClockSection {...toClock} {...{ punchEnabled, fromPunchEnabled }} />
          {children}
        </RefreshScrollView>
      ) : (
        <NotLoaded />
      )}
      {stale && <StaleNotice error={stale} besideFab />}
      <QuickActionsFab open={isOpen} onOpenChange={setIsOpen} />
    </View>
  );
}

/**
 * The bottom padding replaces the general 16, to leave room for the floating button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16, paddingBottom: FAB_SPACE },
});
