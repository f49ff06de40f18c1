/*
 * Draws shift cards in many states below each other, and a long list of them. Each state names
 * only what differs from a plain shift; shift fills in the rest, createAnswer adds the people and
 * places it refers to, and read turns it all into events by the app's own deserializing and
 * mapping. Company supplies the session, navigation and localization around them. The avatar is
 * put in the query cache when the module loads, before a card can ask for it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { DateTime } from 'luxon';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { createShiftsAnswer } from '../../bench/shiftsAnswer';
import { EventCard } from '@/features/shifts/card/EventCard';
import { SwapEventCard } from '@/features/shifts/card/SwapEventCard';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { SessionContext } from '@/model/account/SessionContext';
import { AppLocalizationContextProvider } from '@/model/formatting/LocalizationContext';
import { Group } from '@/model/organisation/Group';
import { Member } from '@/model/organisation/Member';
import { mapWholeEvents } from '@/model/scheduling/event/eventsService';
import { EventText } from '@/model/scheduling/event/EventText';
import {
  EventBorder,
  EventIcon,
  EventIconColor,
  EventIconEffect,
} from '@/model/scheduling/event/EventUiProperties';
import { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/**
 * The id "me" is also that of the answer in Declined, which makes the refusal the viewer's own.
 */
const session = {
  currentGroup: deserialize(Group, { _id: 'group', preferredLocales: ['fr'] }),
  currentMember: deserialize(Member, { _id: 'me', isAdmin: true }),
};

export const Company = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <AppLocalizationContextProvider>
      <SessionContext value={session}>{children}</SessionContext>
    </AppLocalizationContextProvider>
  </NavigationContainer>
);

/**
 * Reads a wall clock time in Toronto. Summer time ends there in the night of the shift below:
 * 22:00 is 02:00 UTC and 06:00 is 11:00 UTC, so it lasts nine hours though the clock suggests
 * eight.
 */
const at = (iso: string) => DateTime.fromISO(iso, { zone: 'America/Toronto' }).toMillis();
const { BLUE, GRAY, HIGH, LOW, MARKET, MEDIUM, SPECIAL } = EventIconColor;

/**
 * Text and icon share a colour. A state that is urgent but needs no other icon passes undefined,
 * which gives the dot, as Replacement does.
 */
const look = (text: EventText, color: EventIconColor, icon = EventIcon.DOT, isUrgent = false) => ({
  text,
  textColor: color,
  icon,
  iconColor: color,
  iconEffect: isUrgent ? EventIconEffect.Pulsating : EventIconEffect.None,
});
/**
 * There is one answer whatever the count: Open has a count of five and still a single person who
 * awaits approval.
 */
const request = (type: number, count = 1) => ({
  type,
  openShiftCount: count,
  answers: [{ _id: 'a', memberId: 'anne', status: 'needs_approval' }],
});
/**
 * Spread over a shift, the null replaces the member that shift would fill in.
 */
const open = { memberId: null };
/**
 * The labels of actions are part of the answer, and so are written in French like the session's
 * locale.
 */
const interested = { code: 'ANSWER_YES', actionText: 'Intéressé' };
const refuse = { code: 'ANSWER_NO', actionText: 'Refuser' };

/** Each state as the service describes it. */
const states: Record<string, object> = {
  Assigned: {},
  'With everything': {
    rrule: 'FREQ=WEEKLY',
    note: 'x',
    internalNote: 'x',
    seenAt: 1,
    premiums: [{}],
    settings: { breakPeriodInM: 30, paidBreaks: [{ duration: 90 }] },
  },
  Open: {
    ...open,
    request: request(3, 5),
    uiProperties: {
      ...look(EventText.REQUEST_INTERESTED, SPECIAL, EventIcon.HAND, true),
      args: { name: 'Anne-Sophie Beauregard-Tremblay' },
      border: EventBorder.DASHED,
    },
  },
  Invited: {
    ...open,
    request: request(3),
    uiProperties: look(EventText.OPEN_EVENT_AVAILABLE, BLUE, EventIcon.HAND, true),
    inlineActions: [interested, refuse],
  },
  'On the job portal': {
    ...open,
    marketRequest: { status: 'active', applicationIds: ['a', 'b'] },
    uiProperties: {
      ...look(EventText.OPEN_SHIFT_LOOKING_MANAGER, LOW),
      marketText: EventText.MARKET_REQUEST_PENDING,
      marketTextColor: MARKET,
      marketIcon: EventIcon.DOT,
      marketIconColor: MARKET,
    },
  },
  Draft: { isDraft: true, uiProperties: look(EventText.DRAFT, GRAY, EventIcon.DRAFT) },
  Cancelled: {
    isCancelled: true,
    uiProperties: look(EventText.CANCELLED, HIGH, EventIcon.CANCELLED),
    inlineActions: [{ code: 'RESTORE_EVENT', actionText: 'Rétablir' }],
  },
  Declined: {
    ...open,
    request: { type: 3, answers: [{ _id: 'a', memberId: 'me', status: 'refused' }] },
    uiProperties: look(EventText.DECLINED_EVENT, GRAY, EventIcon.HAND),
    inlineActions: [interested, refuse],
  },
  Standby: {
    isStandby: true,
    uiProperties: look(EventText.ON_CALL_PENDING_MANAGER, MEDIUM, EventIcon.ON_CALL, true),
    inlineActions: [
      { code: 'CANCEL_EVENT', actionText: 'Annuler' },
      { code: 'CONFIRM_EVENT', actionText: 'Confirmer' },
      { code: 'EDIT_EVENT', actionText: 'Modifier' },
    ],
  },
  Replacement: {
    type: 2,
    request: { type: 1, approvalState: { status: 'needs_approval' } },
    initialRequestInfo: { type: 1, memberId: 'anne' },
    uiProperties: look(EventText.REPLACEMENT_REQUEST_PENDING_MANAGER, MEDIUM, undefined, true),
    inlineActions: [
      { code: 'APPROVE_REQUEST', actionText: 'Approuver la demande de remplacement' },
      { code: 'DENY_REQUEST', actionText: 'Refuser' },
    ],
  },
  Swap: {
    request: request(2),
    uiProperties: {
      ...look(EventText.SWAP_REQUEST_INTERESTED, SPECIAL, EventIcon.HAND, true),
      args: { name: 'Anne-Sophie Beauregard-Tremblay' },
    },
    inlineActions: [{ code: 'SWAP_FINAL_CHOICE', actionText: 'Voir les échanges' }],
  },
  Running: { uiProperties: look(EventText.WORKING, SPECIAL, EventIcon.CLOCK, true) },
  'Clocked late': {
    clocking: { paidDurationInM: 435 },
    uiProperties: {
      ...look(EventText.IRREGULAR_CLOCKING, HIGH, EventIcon.CLOCK),
      secondaryIcon: EventIcon.MANUAL_ENTRY,
      secondaryIconColor: GRAY,
    },
  },
  Paid: {
    clocking: { paidDurationInM: 450 },
    uiProperties: { text: EventText.PAID_DURATION, textColor: SPECIAL },
  },
  'Nobody knows when it ends': { hideEndsAt: true, skillId: null, locationId: null },
};

/**
 * What is given comes last and wins, even when it is null: that is how Open loses its member, and
 * the last state its skill and location. CardsPage passes the state's name as the id.
 */
const shift = (_id: string, given: object) => ({
  _id,
  startsAt: at('2025-11-01T22:00'),
  endsAt: at('2025-11-02T06:00'),
  timeZone: 'America/Toronto',
  memberId: 'luc',
  skillId: 'nurse',
  locationId: 'north',
  ...given,
});

/**
 * Events refer to these by id, so the ids here must match those in shift and request. The long
 * names leave the cards short of room, and only one member has an avatarVersion.
 */
const createAnswer = (events: object[]) => ({
  events,
  members: [
    { _id: 'luc', fName: 'Jean-Christophe-Emmanuel', lName: 'Vaillancourt-Desrosiers' },
    { _id: 'anne', fName: 'Anne-Sophie', lName: 'Tremblay', avatarVersion: '1' },
  ],
  skills: [
    {
      _id: 'nurse',
      names: { fr: 'Infirmière auxiliaire en soins de longue durée' },
      color: 0x8b48e2,
    },
  ],
  locations: [{ _id: 'north', locData: { name: 'Résidence des Érables-du-Nord' } }],
});

const face =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path d="M0 0h9v9H0z" fill="#FBBB4F"/><circle cx="4.5" cy="4" r="2" fill="#914E00"/></svg>';
// The key repeats the id and avatarVersion of the member in createAnswer; were they to differ,
// this picture would not be found. The encoding matters because a bare # in the colours would
// begin a fragment and cut the SVG off.
queryClient.setQueryData(
  ['avatar-url', 'anne', '1'],
  `data:image/svg+xml,${encodeURIComponent(face)}`,
);

/**
 * Both pages get their events through here, so a change in how answers are read shows in the cards
 * as well.
 */
const read = (answer: object) => mapWholeEvents(deserialize(GetEventResponse, answer));
const nothing = () => undefined;

/** A shift in every state that a list can show, then what is particular to some lists. */
export function CardsPage() {
  // Labels and events are paired by position, both taken from states in the same order.
  const names = Object.keys(states);
  const events = read(createAnswer(Object.entries(states).map(([id, given]) => shift(id, given))));
  const [assigned, , invited] = events;
  // Rules out undefined for the cards below, which need an event.
  if (!assigned || !invited) return null;
  // The shift starts on 1 November at 22:00 and ends on the 2nd at 06:00, so these are two
  // different days for the same card.
  const [firstDay, secondDay] = [assigned.startsAtDateTime, assigned.endsAtDateTime];
  return (
    <Company>
      <Screen scroll style={{ padding: 16, gap: 8 }}>
        {events.map((event, i) => (
          <View key={event._id} style={{ gap: 4 }}>
            <Text size={12}>{names[i]}</Text>
            <EventCard event={event} onPress={nothing} />
          </View>
        ))}
        <Text size={12}>On its first day, and on its second</Text>
        <EventCard event={assigned} date={firstDay} onPress={nothing} />
        <EventCard event={assigned} date={secondDay} onPress={nothing} />
        <Text size={12}>Swap: interested, selected, refused, stepping back</Text>
        <SwapEventCard event={assigned} showAvatar interested />
        <SwapEventCard event={assigned} selected ghost />
        <SwapEventCard event={invited} declined />
        <SwapEventCard event={assigned} ghost />
      </Screen>
    </Company>
  );
}

/**
 * Prepared once when the module loads: drawing the list then includes no mapping, and the rows
 * keep the same array and objects from one render to the next.
 */
const many = read(createShiftsAnswer(2_000));

/** As many as a large company's week. */
export const CardListPage = () => (
  <Company>
    <View style={{ flex: 1, backgroundColor: theme.colors.white }}>
      <LongList
        data={many}
        keyOf={({ _id }) => _id}
        renderRow={(event) => (
          <EventCard
            event={event}
            date={event.startsAtDateTime}
            onPress={nothing}
            style={{ marginHorizontal: 16, marginTop: 10 }}
          />
        )}
      />
    </View>
  </Company>
);
