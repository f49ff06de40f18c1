import { deserialize, relationsOf } from '@/http/deserialize';
import { mapBy } from '@/model/collections/collections';
import type { MarketEvent } from '../candidate/MarketEvent';
import type { EventSideLists } from './EventSideLists';
import type { ScheduleEvent } from './ScheduleEvent';
import { type EventRelations, ScheduleEventWithRelations } from './ScheduleEventWithRelations';

type SideLists = Partial<EventSideLists & { marketEvents: MarketEvent[] }>;

type EventRelationsOptions = {
  linkedEvents?: readonly ScheduleEvent[];
  mapRequestRelations?: boolean;
  mapClockingRelations?: boolean;
};

export class EventsRelationsMapper {
  /** Takes an answer as it came. */
  mapEventsWithRelations(
    answer: SideLists & { events: readonly ScheduleEvent[] },
    options?: EventRelationsOptions,
  ): ScheduleEventWithRelations[] {
    const relations = this.indexRelations(answer, options);
    return (answer.events ?? []).map((event) => this.mapEventWithRelations(event, relations));
  }

  mapEventWithRelations(
    event: ScheduleEvent,
    relations: EventRelations,
  ): ScheduleEventWithRelations {
    const shift =
      event instanceof ScheduleEventWithRelations
        ? event
        : deserialize(ScheduleEventWithRelations, event);
    // The shifts of a fresh answer are joined themselves: copying thousands takes long.
    const joined = shift[relationsOf]
      ? Object.assign(new ScheduleEventWithRelations(), shift)
      : shift;
    joined[relationsOf] = relations;
    return joined;
  }

  /** Made once for all shifts of an answer. */
  indexRelations(
    { members, teams, skills, locations, subLocations, marketEvents }: SideLists,
    { linkedEvents, ...options }: EventRelationsOptions = {},
  ): EventRelations {
    const indexes = {
      members: mapBy(members, '_id'),
      teams: mapBy(teams, '_id'),
      skills: mapBy(skills, '_id'),
      locations: mapBy(locations, '_id'),
      subLocations: mapBy(subLocations, '_id'),
      marketEvents: mapBy(marketEvents, '_id'),
    };
    return {
      ...indexes,
      ...options,
      linkedEvents:
        linkedEvents &&
        mapBy(
          linkedEvents.map((event) => this.mapEventWithRelations(event, indexes)),
          '_id',
        ),
    };
  }
}

export const eventsRelationsMapper = new EventsRelationsMapper();
