import type { Json } from '@/http/Json';
import { type MarketEvent, MarketEventType } from '@/model/scheduling/candidate/MarketEvent';
import type { GetEventResponse } from '@/model/scheduling/event/GetEventResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { payOf } from '../pay';
import { sideListsFor } from '../sideLists';
import type { Viewer } from '../Viewer';
import { cardActionsOf } from './actions';
import { appearanceOf } from './appearance';
import { readClocking } from './readClocking';
import type { Shift } from './Shift';
import { shiftsOf } from './shifts';

/** A shift as the viewer may see it: hours and money are for the member, the rest for who leads. */
export function showShift(shift: Shift, viewer: Viewer, withActions = false): Json<ScheduleEvent> {
  const isLed = viewer.leads(shift.teamId);
  const isOwn = shift.memberId === viewer.id;
  return {
    ...shift,
    ...(!isLed && {
      internalNote: undefined,
      internalNoteMemberId: undefined,
      marketRequest: undefined,
    }),
    ...(!isLed && !isOwn && { premiums: undefined, employeeNote: undefined }),
    ...((isLed || isOwn) &&
      !!shift.premiums?.length && { premiums: payOf(shift, viewer).premiums }),
    clocking: isLed || isOwn ? readClocking(shift, viewer.now) : undefined,
    uiProperties: appearanceOf(shift, viewer),
    inlineActions: withActions ? cardActionsOf(shift, viewer) : undefined,
  };
}

/** Shifts with all that they refer to. */
export function showShifts(
  shifts: Shift[],
  viewer: Viewer,
  withActions = false,
): Json<GetEventResponse> {
  const events = shifts.map((shift) => showShift(shift, viewer, withActions));
  const linkedIds = new Set(
    shifts.flatMap(({ request, initialRequestInfo }) => [
      ...(request?.swapEventIds ?? []),
      ...[request, initialRequestInfo].flatMap((asked) =>
        (asked?.answers ?? []).flatMap(({ eventId }) => eventId ?? []),
      ),
    ]),
  );
  const linkedEvents = linkedIds.size
    ? shiftsOf(viewer)
        .filter(({ _id }) => linkedIds.has(_id))
        .map((shift) => showShift(shift, viewer))
    : [];
  return {
    events,
    linkedEvents,
    marketEvents: events.flatMap((event) => toMarketEvent(event, viewer) ?? []),
    ...sideListsFor([events, linkedEvents], viewer),
  };
}

/** What a shift is to people outside the company. */
export function toMarketEvent(
  event: Pick<
    Shift,
    'marketRequest' | 'startsAt' | 'endsAt' | 'timeZone' | 'skillId' | 'locationId'
  >,
  { company }: Pick<Viewer, 'company'>,
): Json<MarketEvent> | undefined {
  const { marketRequest, startsAt, endsAt, timeZone = 'utc', skillId, locationId } = event;
  if (!marketRequest) return undefined;
  return {
    _id: marketRequest._id,
    type: MarketEventType.SHIFT,
    startsAt,
    endsAt,
    timeZone,
    createdAt: marketRequest.createdAt ?? startsAt,
    locationName: company.locations.find(({ _id }) => _id === locationId)?.locData.name ?? '',
    companyNames: company.group.names,
    positionNames: company.skills.find(({ _id }) => _id === skillId)?.names,
    positionDescriptions: marketRequest.positionDescriptions,
    hourlyWages: marketRequest.hourlyWages,
    preselectionQuestionnaire: { questionnaireId: 'questionnaire-kiosk' },
  };
}
