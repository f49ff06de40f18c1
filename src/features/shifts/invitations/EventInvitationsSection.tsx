/*
 * Switches between the invitations of a shift and its applicants, following what
 * useInvitationsSection has decided. The section also carries the data for both lists, which is
 * spread into the one on display. Assigning an applicant goes through run, with the member id and
 * a callback that tells the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { TabBar } from '@/ui/layout/TabBar';
import { Text } from '@/ui/Text';
import { ScheduleEventCustomActionCode } from '../commands/ActionCode';
import { DetailSection } from '../detail/DetailSection';
import type { RunAction } from '../commands/useRunAction';
import { EventApplicantsList } from './EventApplicantsList';
import { EventInvitationsList } from './EventInvitationsList';
import type { useInvitationsSection } from './useInvitationsSection';

const { ASSIGN_CANDIDATE } = ScheduleEventCustomActionCode;

/**
 * The values are also the last part of translation keys, such as
 * event:detail.invitationTypes.applicants, so a changed value needs a matching key.
 */
enum InvitationsTabs {
  INVITATIONS = 'invitations',
  CANDIDATES = 'applicants',
}

const { CANDIDATES, INVITATIONS } = InvitationsTabs;

interface Props {
  event: ScheduleEventWithRelations;
  run: RunAction;
  section: ReturnType<typeof useInvitationsSection>;
  /** Somebody from the job portal has got the shift. */
  onCandidateAssigned: () => void;
}

/** The people who were asked to take the shift, and those who have applied for it. */
export function EventInvitationsSection({ event, run, section, onCandidateAssigned }: Props) {
  const { t } = useTranslation();
  const { showInvitations, showApplicants, candidates, next } = section;
  // Stays undefined until a tab is pressed, so the default can still follow the section when that
  // changes after the first render.
  const [chosen, setChosen] = useState<InvitationsTabs>();
  if (!showInvitations && !showApplicants) return null;
  const first = showInvitations ? INVITATIONS : CANDIDATES;
  // Without applicants there is no tab bar, so an earlier choice is ignored; it would otherwise
  // leave the user on a list with no way back. With applicants but no invitations the applicants
  // come first, and the other tab shows the text that invitations are not open.
  const current = showApplicants ? (chosen ?? first) : INVITATIONS;
  return (
    <DetailSection>
      {showApplicants && (
        <View style={styles.tabs}>
          <TabBar
            tabs={[INVITATIONS, CANDIDATES].map((name) => ({
              name,
              title: t(`event:detail.invitationTypes.${name}`),
            }))}
            current={current}
            onPress={setChosen}
          />
        </View>
      )}
      {current === CANDIDATES ? (
        <EventApplicantsList
          event={event}
          {...candidates}
          onAssignCandidateAction={(memberId) =>
            void run(ASSIGN_CANDIDATE, { memberId, callback: onCandidateAssigned })
          }
        />
      ) : showInvitations ? (
        <EventInvitationsList event={event} run={run} {...next} />
      ) : (
        <Text>{t('event:detail.invitationTypes.notOpen.invitations')}</Text>
      )}
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  tabs: { marginTop: -16, marginHorizontal: -16, marginBottom: 16 },
});
