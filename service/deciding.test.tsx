import { DateTime } from 'luxon';
import { aboutShift } from '@/features/shifts/events/decideOnShift';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { World } from './frame/World';
import { openHook } from './openHook';

// Otherwise whoever acts on a shift of a list would hear that others have changed it.
it.each(['olivia', 'marcus', 'liam'])(
  'lists tell %s as much of a shift as it says itself',
  async (who) => {
    openHook(() => {}, new World(), who);
    const now = DateTime.local();
    const period = [now.minus({ weeks: 2 }), now.plus({ weeks: 2 })] as const;
    const listed = await eventsService.getAll(...period, { includeDrafts: true });
    const loaded = await Promise.all(
      listed.map(async ({ _id }) => (await eventsService.get(_id, true)).events.map(aboutShift)),
    );
    expect(listed.length).toBeGreaterThan(20);
    expect(listed.map((event) => [aboutShift(event)])).toEqual(loaded);
  },
);
