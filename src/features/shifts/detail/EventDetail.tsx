/*
 * Draws the screen of a shift and decides how much of it the viewer gets to see. It works out the
 * viewer's rights first, reads requirements, tasks, hours and invitations up front, and holds back
 * the later rows and sections until those reads have settled. The offered actions are divided over
 * the status row, the end of the card and the bar at the foot, while the header menu gets the
 * undivided list. One runner serves the menu, both banners, the invitations and the validation
 * buttons.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useEventTasks } from '@/features/shifts/tasks/useEventTasks';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup, useCurrentMember, useIsPlanner } from '@/model/account/SessionContext';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { EventAction } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { usePermissions } from '@/session/company/usePermissions';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { AdjustableHeaderTitle } from '@/ui/header/AdjustableHeaderTitle';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { StaleNotice } from '@/ui/list/StaleNotice';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useEditRight } from '../events/useEditRight';
import { useFollowRequest } from '../events/useFollowRequest';
import { EventDetailHours } from '../hours/EventDetailHours';
import { useEventClocking } from '../hours/useEventClocking';
import { EventInvitationsSection } from '../invitations/EventInvitationsSection';
import { useInvitationsSection } from '../invitations/useInvitationsSection';
import { useRequirements } from '../qualifications/useRequirements';
import { EventDetailBar } from './EventDetailBar';
import { EventDetailClockingFormStatus } from './EventDetailClockingFormStatus';
import { EventDetailDraftBanner } from './EventDetailDraftBanner';
import { EventDetailMenu } from './EventDetailMenu';
import { EventDetailSwapSuggestions } from './EventDetailSwapSuggestions';
import { EventDetailTasksSection } from './EventDetailTasksSection';
import { EventInfoCard } from './EventInfoCard';
import { placeActions } from './placeActions';
import { useRunAction } from '../commands/useRunAction';
import { useSettled } from './useSettled';
import { ValidationButtons } from './ValidationButtons';

/**
 * The screen spreads the results of its two reads into these props. An error can come together
 * with an event: the shift then stays on screen with a notice over it.
 */
interface Props {
  event: ScheduleEventWithRelations;
  error: Error | null;
  isLoadingEvent: boolean;
  refreshEvent: () => Promise<void>;
  eventActions: readonly EventAction[];
  isLoadingActions: boolean;
}

/** One shift: when, where and with whom, in which state, and what it asks of the person. */
export function EventDetail({
  event,
  error,
  isLoadingEvent,
  refreshEvent,
  eventActions,
  isLoadingActions,
}: Props) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  const group = useCurrentGroup();
  const canEdit = useEditRight();
  const hasPermissionToEdit = canEdit(event, true);
  const requirements = useRequirements(event, hasPermissionToEdit);
  const isOwn = event.memberId === member?._id;
  // Clocking concerns the person who works the shift and whoever may edit it. The form status, the
  // tasks and the hours all build on this.
  const seesClocking = isOwn || canEdit(event);
  // For somebody else's shift the edit right is not enough: a member with isEmployee set sees no
  // tasks there, though the hours may still show. On their own shift that same member does see the
  // tasks.
  const seesTasks = seesClocking && event.getHasTasks() && (isOwn || !member?.isEmployee);
  const seesHours = seesClocking && event.shouldShowClockingInfo;
  // Read here, and not where they are shown: those sections come later, and would ask once more.
  const tasks = useEventTasks(seesTasks ? event._id : '');
  // A hook can't stand inside a condition, so the condition goes into the id it is given. The same
  // flag later decides whether the section is drawn, and the two must stay in step.
  const hours = useEventClocking(seesHours ? event._id : '');
  const invitations = useInvitationsSection(event);
  // Set when a candidate is assigned further down. The banner also needs the event to be published
  // externally, so this flag alone does not bring it up.
  const [isFilled, setIsFilled] = useState(false);
  const scroll = useRef<ScrollView>(null);
  const { hasLoadedPermissions } = usePermissions();
  // The first argument tells that the event itself is there, the second that something the layout
  // depends on is still loading. A new read whose result changes the height of the page belongs in
  // the second list, or its section would push away what stands below it.
  const isSettled = useSettled(
    !isLoadingEvent,
    // What a manager sees of the publication stands above the buttons.
    !hasLoadedPermissions ||
      isLoadingActions ||
      requirements.isLoading ||
      tasks.isLoadingTasks ||
      hours.isLoadingClocking ||
      invitations.isLoading,
  );
  // Called once here and handed down, so the code that is running is known to the header menu and
  // the validation buttons alike, whichever part started it.
  const { run, runningCode } = useRunAction(event);
  // Divides the offered actions over three places: status and more go to the card, bar goes to the
  // foot of the screen.
  const actions = placeActions(eventActions, event, member?._id);
  const isPlanner = useIsPlanner();
  useFollowRequest(event);
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          title: t(titleOf(event)),
          headerTitle: (title) => <AdjustableHeaderTitle {...title} isBeforeTwo />,
          // As in `HeaderMenu`.
          headerRight: eventActions.length
            ? () => (
                <EventDetailMenu
                  event={event}
                  actions={eventActions}
                  run={run}
                  isRunning={!!runningCode}
                />
              )
            : undefined,
        }}
      />
      <View style={styles.screen}>
        <RefreshScrollView
          ref={scroll}
          onRefresh={refreshEvent}
          contentContainerStyle={styles.content}
        >
          {event.isDraft && isPlanner && (
            <EventDetailDraftBanner
              onEventPublish={() => void run(EventActionCode.PUBLISH_EVENT)}
            />
          )}
          {isFilled && event.isPublishedExternally && (
            <AlertBanner
              style={styles.notice}
              actions={[
                {
                  text: t('yes'),
                  // Yes leaves the banner standing until the runner calls back, so the question
                  // does not disappear merely because the button was pressed. No closes it at once
                  // and runs nothing.
                  onPress: () =>
                    void run(EventActionCode.UNPUBLISH_FROM_MARKET, {
                      // Clears the flag even though the event may stop being published externally
                      // by then; otherwise the banner would return if the shift were published
                      // again while this screen is open.
                      callback: () => setIsFilled(false),
                    }),
                },
                { text: t('no'), onPress: () => setIsFilled(false) },
              ]}
            >
              <Text>{t('event:detail.endRecruitmentNotice')}</Text>
            </AlertBanner>
          )}
          <EventInfoCard
            event={event}
            requirements={requirements}
            statusActions={actions.status}
            moreActions={actions.more}
            hasPermissionToEdit={hasPermissionToEdit}
            isSettled={isSettled}
          />
          {isSettled && (
            <>
              {event.clocking?.in?.formResponseId && seesClocking && (
                <EventDetailClockingFormStatus event={event} />
              )}
              <EventInvitationsSection
                event={event}
                run={run}
                section={invitations}
                onCandidateAssigned={() => {
                  // The banner is drawn near the top of the scroll view, above the card, while the
                  // invitations stand below it. Without the scroll that follows, the question
                  // could appear out of sight.
                  setIsFilled(true);
                  scroll.current?.scrollTo({ y: 0 });
                }}
              />
              <EventDetailSwapSuggestions event={event} />
              {seesTasks && <EventDetailTasksSection event={event} {...tasks} />}
              {seesHours && (
                <>
                  <EventDetailHours event={event} {...hours} />
                  {group?.usesPunch && (
                    <ValidationButtons event={event} run={run} runningCode={runningCode} />
                  )}
                </>
              )}
            </>
          )}
        </RefreshScrollView>
        {error && <StaleNotice error={error} />}
      </View>
      <EventDetailBar
        event={event}
        actions={actions.bar}
        hasPermissionToEdit={hasPermissionToEdit}
        isLoading={isLoadingActions}
      />
    </View>
  );
}

/**
 * Gives a translation key, not a text. Open is tested first, so a shift that is both open and a
 * replacement gets the title of an open one.
 */
function titleOf({ isOpen, isReplacement }: ScheduleEventWithRelations) {
  if (isOpen) return 'event:detail.titleOpen';
  return isReplacement ? 'event:detail.titleReplacement' : 'event:detail.title';
}

const styles = StyleSheet.create({
  // What lies over the foot covers nothing once it is scrolled to its end.
  content: { paddingBottom: 60 },
  notice: { margin: 10 },
  screen: { flex: 1, backgroundColor: theme.colors.white },
});
