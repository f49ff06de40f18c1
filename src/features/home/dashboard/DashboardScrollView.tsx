/*
 * Puts together the top of a dashboard from several independent reads, then the children. Nothing
 * is drawn until the shifts to clock have been answered and the rest is there or has used up its
 * time; from then on `isDrawn` keeps the content on screen through later loading. Notes and files
 * that come too late go below the children instead of pushing them down. Errors of the figures and
 * of the shifts end as a failure box where there is no data, or as a notice where older data is
 * still shown.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEventsToClock } from '@/features/clocking/useEventsToClock';
import { useFromPunchEnabled } from '@/features/clocking/useFromPunchEnabled';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { getErrorMessage } from '@/http/getErrorMessage';
import { Button } from '@/ui/Button';
import { FAB_SPACE } from '@/ui/FloatingButton';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { LiveText } from '@/ui/LiveText';
import { theme } from '@/ui/theme';
import { useIsLate } from '@/ui/useIsLate';
import { useLastKnown } from '@/ui/useLastKnown';
import { useLateParts } from '@/ui/useLateParts';
import { useToday } from '@/ui/useNow';
import { DayAttachmentsList, DayNotesList } from '../dayNotes/DayNotesList';
import { useDayAttachments, useDayNotes } from '../dayNotes/useDayNotes';
import { EventsToClockSection } from '../eventsToClock/EventsToClockSection';
import { useDashboardActivation } from '../eventsToClock/useDashboardActivation';
import { QuickActionsFab } from '../quickActions/QuickActionsFab';
import {
  type Announcement,
  AnnouncementPlace,
  LatestAnnouncementBanner,
} from './LatestAnnouncementBanner';

/** So long the shifts wait for all else; then they leave a place for the announcement. */
const PATIENCE = 1000;

interface Props {
  /** The figures, with which the latest announcement comes. */
  read: Pick<Read<{ announcement?: Announcement }>, 'data' | 'error' | 'isLoading' | 'refresh'>;
  /** What stands below today. */
  children: ReactNode;
}

/** What every dashboard begins with: what matters today. What has once been drawn stays in its place. */
export function DashboardScrollView({ read, children }: Props) {
  const today = useToday();
  const notes = useDayNotes(today);
  const attachments = useDayAttachments(today);
  // What remains in `toClock` is spread onto `EventsToClockSection`, so whatever else this hook
  // returns becomes a prop there.
  const { read: clockRead, eventToClock, ...toClock } = useEventsToClock();
  const { fromPunchEnabled, ...fromPunch } = useFromPunchEnabled();
  // False as well while there is no group or it has no clocking settings.
  const punchEnabled = !!useCurrentGroup()?.clockingSettings?.mobileEnabled;
  useDashboardActivation(eventToClock, clockRead.answeredAt);

  // Whoever opens a computer after a night finds the screen as it was, and nothing says that they are back.
  const day = today.toMillis();
  // An effect event sees the latest `clockRead` without being a dependency, so a new answer does
  // not start the effect again. Without any answer yet it does nothing and leaves the first load
  // alone.
  const renewClock = useEffectEvent(() => {
    if (clockRead.answeredAt && clockRead.answeredAt < day) void clockRead.refresh();
  });
  // `day` is a number and compares by value: the effect runs on mount and when the day changes,
  // not for another object of the same day.
  useEffect(() => renewClock(), [day]);

  // The figures of another period bring the same announcement.
  const known = useLastKnown(read.data);

  const isLate = useIsLate(PATIENCE, day);
  // Only loading counts here, so a read that has ended with an error does not hold the screen
  // back. For the employee's figures it includes the time in which their range is not ready, which
  // `useFigures` reports as loading.
  const isWhole =
    !read.isLoading && !notes.isLoading && !attachments.isLoading && !fromPunch.isLoading;
  // The shifts have no time limit. If they are answered while the notes still load, the screen
  // waits until `isLate` turns true; if they are still loading themselves, being late changes
  // nothing.
  const isReady = !clockRead.isLoading && (isWhole || isLate);
  // Starts as true when everything is there at the first render, so no loading state flashes up.
  const [isDrawn, setIsDrawn] = useState(isReady);
  // Setting state while rendering makes React render again at once, before the children. The check
  // for `!isDrawn` prevents an endless loop, and nothing sets it back to false.
  if (isReady && !isDrawn) setIsDrawn(true);
  // The results come back in the order of the list, so both must be changed together. The third
  // does not move anything by itself; it is passed on to the section with the shifts.
  const [areNotesLate, areFilesLate, hasFromPunchPlace] = useLateParts(
    isReady,
    [notes.isMissing, attachments.isMissing, fromPunch.isMissing],
    day,
  );
  // The `!!` matters: a bare length of 0 would be rendered as a number, which React Native does
  // not allow outside a text. The element is made once and used in one of two places below,
  // depending on whether it is late.
  const dayNotes = !!notes.dayNotes.length && <DayNotesList dayNotes={notes.dayNotes} />;
  const files = !!attachments.dayAttachments.length && (
    <DayAttachmentsList dayAttachments={attachments.dayAttachments} />
  );

  // Serves both the pull and the button in the failure box, so either one asks for all four again,
  // not just for the one that failed.
  const refresh = async () => {
    await Promise.all([
      read.refresh(),
      clockRead.refresh(),
      notes.refreshDayNotes(),
      attachments.refreshDayAttachments(),
    ]);
  };
  const reads = [read, clockRead];
  // An error without data. It also takes away the waiting place of the announcement, which would
  // otherwise keep spinning after the failure.
  const missing = reads.find(({ data, error }) => error && !data)?.error;
  // An error with older data still at hand. Both kinds can appear together: if the figures fail
  // with nothing to show and the shifts fail after an earlier answer, the box names the first
  // error and the notice the second. Within one kind the figures come first.
  const stale = reads.find(({ data, error }) => error && data)?.error;
  return (
    <View style={styles.screen}>
      {isDrawn ? (
        <RefreshScrollView onRefresh={refresh}>
          <View style={styles.content}>
            {missing && <Failure error={missing} onRefresh={refresh} />}
            {!known && !missing && <AnnouncementPlace />}
            <LatestAnnouncementBanner announcement={known?.announcement} />
            {!areNotesLate && dayNotes}
            {!areFilesLate && files}
            <EventsToClockSection
              {...toClock}
              {...{ punchEnabled, fromPunchEnabled, hasFromPunchPlace }}
            />
            {children}
            {areNotesLate && dayNotes}
            {areFilesLate && files}
          </View>
        </RefreshScrollView>
      ) : (
        <NotLoaded />
      )}
      {stale && <StaleNotice error={stale} besideFab />}
      <QuickActionsFab />
    </View>
  );
}

interface FailureProps {
  error: Error;
  onRefresh: () => Promise<void>;
}

/** Without it an absent shift would read as a free day. */
function Failure({ error, onRefresh }: FailureProps) {
  const { t } = useTranslation();
  return (
    <AlertBanner severity="error">
      <View style={styles.failure}>
        <LiveText role="alert">{getErrorMessage(error)}</LiveText>
        <Button variant="outlined" fullWidth={false} onPress={() => void onRefresh()}>
          {t('shared:actions.refresh')}
        </Button>
      </View>
    </AlertBanner>
  );
}

/**
 * `overflow` clips the scrolling content at the rounded corners. `paddingBottom` overrides the 16
 * of `padding`, so that the last tiles can be scrolled clear of the floating button.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: theme.colors.grey[100],
  },
  content: { gap: 16, padding: 16, paddingBottom: FAB_SPACE },
  failure: { alignItems: 'flex-start', gap: 8 },
});
