/*
 * Shows a shift's invitations in short form: the counts, the first people grouped by phase, those
 * who come next and the buttons for inviting more. Answers are gathered per member before anything
 * is cut or counted. The buttons either run an action on the event or open another screen of the
 * shift, and the rows work with actions built from the same run.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { groupBy } from '@/model/collections/collections';
import { useLocalization } from '@/model/formatting/useLocalization';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { InvitationPhaseMode } from '@/model/scheduling/invitation/InvitationRule';
import { EventDetailModalRoute } from '@/routes/shifts';
import { Button } from '@/ui/Button';
import { useNow } from '@/ui/useNow';
import { openInShift } from '../commands/openInShift';
import { useInvitationRule } from '../detail/useInvitationRule';
import type { RunAction } from '../commands/useRunAction';
import type { useNextSubstitutes } from '../events/useNextSubstitutes';
import { countInvited, findInvitations, groupByPhase } from './findInvitations';
import { InvitationCounts } from './InvitationCounts';
import { InvitationRow } from './InvitationRow';
import { InvitationsAutoAssignBanner } from './InvitationsAutoAssignBanner';
import { InvitationsLimitAlert } from './InvitationsLimitAlert';
import { PhaseHeader } from './PhaseHeader';
import { useInvitationActions } from './useInvitationActions';

/** How many members are shown before all of them open on a screen of their own. */
const FIRST = 12;

interface Props extends Pick<ReturnType<typeof useNextSubstitutes>, 'nextSubstitutes' | 'limits'> {
  event: ScheduleEventWithRelations;
  run: RunAction;
}

/** Who was invited to a shift, how they have answered, and who comes next. */
export function EventInvitationsList({ event, run, nextSubstitutes, limits }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const navigation = useNavigation();
  const actions = useInvitationActions(event, run);
  const now = useNow();
  const isCustom = event.settings?.phaseMode === InvitationPhaseMode.CUSTOM;
  // The rule is asked for by its id only in custom phase mode. It is used here just to learn how
  // many phases there are.
  const { invitationRule } = useInvitationRule(isCustom ? event.settings?.invitationRuleId : '');

  // One group per member, so that somebody with two answers counts once, both in the limit and in
  // the number of people shown.
  const members = [...groupBy(findInvitations(event), ({ memberId }) => memberId).values()];
  // The cut comes before the flattening, so a member's answers stay together: 12 members with two
  // answers each give 24 rows.
  const shown = members.slice(0, FIRST).flat();
  // Inviting ends when the shift begins. A start equal to now already takes away the buttons below
  // and the one in the rows of those who come next.
  const canInvite = actions.canInvite && event.startsAtDateTime > now;
  const { phaseIndex } = event.request ?? {};
  const phases = invitationRule?.customPhaseConditions?.length ?? 0;
  // There is a next round if substitutes are known or the custom rule has phases left. With 3
  // phases a phaseIndex of 2 gives true and 3 gives false. If phaseIndex is 0 or missing, the
  // substitutes alone decide.
  const hasNext = nextSubstitutes.length > 0 || (!!phaseIndex && phases > phaseIndex);
  const row = { event, actions, canInvite };
  // Returns the press handler and does not navigate itself, so it can be called while rendering.
  const open = (screen: EventDetailModalRoute.Answers | EventDetailModalRoute.InviteMore) => () =>
    openInShift(navigation, screen, { eventId: event._id });
  // At the limit the button for inviting more stays visible but is disabled: with a limit of 50,
  // 49 members leave it enabled and 50 do not. Without limits it is enabled.
  return (
    <View style={styles.list}>
      <InvitationsLimitAlert limit={limits} invitationCount={members.length} />
      <InvitationCounts event={event} invited={countInvited(event, members.length)} />
      <InvitationsAutoAssignBanner event={event} style={styles.wide} />
      <View style={styles.wide}>
        {groupByPhase(shown, event, getLocalizedValue, t('event:detail.others')).map(
          ({ header, data }) => (
            <View key={header}>
              {!!header && <PhaseHeader>{header}</PhaseHeader>}
              {data.map((entry) => (
                <InvitationRow key={entry._id} {...row} entry={entry} />
              ))}
            </View>
          ),
        )}
        {isCustom && nextSubstitutes.length > 0 && (
          <PhaseHeader>{t('event:detail.futureInvitations')}</PhaseHeader>
        )}
        {nextSubstitutes.map((member) => (
          <InvitationRow key={member._id} {...row} entry={member} />
        ))}
      </View>
      {members.length > FIRST && (
        <Button variant="outlined" onPress={open(EventDetailModalRoute.Answers)}>
          {t('event:detail.viewInvitations')}
        </Button>
      )}
      {canInvite && (
        <>
          {hasNext && (
            <Button variant="outlined" onPress={() => void run(EventActionCode.INVITE_NEXT)}>
              {t(
                isCustom
                  ? 'event:detail.actions.inviteNextInvitationPhase'
                  : 'event:detail.actions.inviteNext',
              )}
            </Button>
          )}
          <Button
            variant="outlined"
            disabled={!!limits && members.length >= limits.invitationsLimit}
            onPress={open(EventDetailModalRoute.InviteMore)}
          >
            {t('members:detail.inviteMore')}
          </Button>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  /** Up to the sides of the screen. */
  wide: { marginHorizontal: -16 },
});
