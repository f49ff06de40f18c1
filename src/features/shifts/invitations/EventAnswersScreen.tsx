/*
 * Shows all invitations of a shift as a searchable list on a screen of its own. The outer
 * component reads the event and mounts the inner one only when there is an event, so the inner
 * hooks can rely on it. The inner one joins the people already invited with those who come next,
 * filters them by name, groups them by phase and gives the sections to the list.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Member } from '@/model/organisation/Member';
import type { Read } from '@/http/useRead';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { ScreenProps } from '@/routes/main';
import type { EventDetailModalRoute, EventDetailParams } from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NoResults } from '@/ui/display/NoResults';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { SectionedList } from '@/ui/list/SectionedList';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { useSearched } from '@/ui/useSearched';
import { useRunAction } from '../commands/useRunAction';
import { useEvent } from '../events/useEvent';
import { useFollowRequest } from '../events/useFollowRequest';
import { useNextSubstitutes } from '../events/useNextSubstitutes';
import {
  type AnswersListEntry,
  countInvited,
  findInvitations,
  groupByPhase,
} from './findInvitations';
import { InvitationRow } from './InvitationRow';
import { PhaseHeader } from './PhaseHeader';
import { useInvitationActions } from './useInvitationActions';

/** Everybody who was invited to a shift, and who comes next. */
export default function EventAnswersScreen({
  route: { params },
}: ScreenProps<EventDetailParams, EventDetailModalRoute.Answers>) {
  const { event, error, refreshEvent } = useEvent(params);
  // Serves both states: NotLoaded takes it while there is no event, the list once there is one.
  const read = { error, refresh: refreshEvent };
  return (
    <Screen>
      {event ? <Answers event={event} read={read} /> : <NotLoaded {...read} leadsBack />}
    </Screen>
  );
}

interface Props {
  event: ScheduleEventWithRelations;
  read: Pick<Read<unknown>, 'error' | 'refresh'>;
}

function Answers({ event, read }: Props) {
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  // A hook has to run on every render, so the condition sits in its argument: the event's id is
  // passed only if the event has a request.
  const { nextSubstitutes } = useNextSubstitutes(event.request ? event._id : '');
  const { run } = useRunAction(event);
  const actions = useInvitationActions(event, run);
  const [search, setSearch] = useState('');
  // The input and the list work with search, the filter with searched. Names go through
  // makeSearchable before they are compared, so searched has to be in that same form to match.
  const searched = useSearched(search);
  useFollowRequest(event);

  const invitations = findInvitations(event);
  // An entry is either a member who comes next or an answer that carries its member. An answer
  // without a member passes any search, but InvitationRow draws nothing for it.
  const isFound = (entry: AnswersListEntry) => {
    const member = entry instanceof Member ? entry : entry.member;
    return !member || makeSearchable(member.fullName).includes(searched);
  };
  // The title counts the invitations before the filter, so typing a name does not change the
  // number.
  return (
    <>
      <NavigationOptions
        navigationOptions={{
          title: t('event:detail.invitations', { count: countInvited(event, invitations.length) }),
        }}
      />
      <SearchBar value={search} onChangeText={setSearch} />
      <SectionedList<AnswersListEntry>
        sections={groupByPhase(
          [...invitations, ...nextSubstitutes].filter(isFound),
          event,
          getLocalizedValue,
          t('event:detail.others'),
        )}
        read={read}
        search={search}
        renderSectionHeader={(header) =>
          header ? <PhaseHeader>{String(header)}</PhaseHeader> : null
        }
        renderItem={(entry) => (
          <InvitationRow
            event={event}
            entry={entry}
            actions={actions}
            canInvite={actions.canInvite}
          />
        )}
        ListEmptyComponent={<NoResults />}
      />
    </>
  );
}
