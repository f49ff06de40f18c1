/*
 * Collects the bakery's shifts while sample data is written, and finds them again by person and
 * position. `add` fills a shift from its post and appends it; `next` and `last` search what has
 * been added so far, and `ask` puts a request on a shift. A shift therefore has to be added before
 * it can be picked. Shifts are handed out as the kept objects, so changing one changes the book.
 */
import { DateTime } from 'luxon';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import type { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { HOUR } from '../../frame/durations';
import { memberIdOf } from '../bakery';
import { spanOf } from '../calendar';
import { createShift, type Shift } from './Shift';

/** The places where the bakery's people work. */
const posts = {
  oven: {
    teamId: 'team-bakery',
    skillId: 'baker',
    locationId: 'saint-laurent',
    subLocationId: 'ovens',
    qualifications: [{ _id: 'hygiene' }],
  },
  van: {
    teamId: 'team-bakery',
    skillId: 'driver',
    locationId: 'saint-laurent',
    qualifications: [{ _id: 'licence' }],
  },
  bar: { teamId: 'team-old-port', skillId: 'barista', locationId: 'old-port' },
  till: { teamId: 'team-old-port', skillId: 'cashier', locationId: 'old-port' },
  kiosk: { teamId: 'team-station', skillId: 'barista', locationId: 'station' },
  counter: { teamId: 'team-station', skillId: 'cashier', locationId: 'station' },
};
export type Post = keyof typeof posts;

export const managerOf = (post: Post) =>
  memberIdOf(posts[post].teamId === 'team-bakery' ? 'genevieve' : 'marcus');

/**
 * Starts with Monday, because weekdayOf takes Luxon's weekday, 1 for Monday, less one as the
 * index.
 */
const WEEKDAYS = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];

/** "MO", as recurrence rules name it. */
export const weekdayOf = ({ weekday }: DateTime): string => WEEKDAYS[weekday - 1] ?? '';

/**
 * By person: a status alone, or a list of the status and the shifts offered in return.
 */
type Answers = Record<string, EventAnswerStatus | [EventAnswerStatus, ...Shift[]]>;

/** The bakery's shifts while they are written down. */
export class ShiftBook {
  readonly shifts: Shift[] = [];

  constructor(readonly today: DateTime) {}

  add(post: Post, day: DateTime, from: string, to: string, more: Partial<Shift> = {}): Shift {
    // The id comes from the number of shifts so far, so the first is "shift-1". `more` is spread
    // last and can replace what the post sets, such as the location or the creator.
    const shift = createShift({
      _id: `shift-${this.shifts.length + 1}`,
      ...spanOf(day, from, to),
      timeZone: day.zoneName ?? undefined,
      ...posts[post],
      createdByMemberId: managerOf(post),
      ...more,
    });
    this.shifts.push(shift);
    return shift;
  }

  /** A person's shifts from tomorrow on, on the given days of the week; the first is 0. */
  next(person: string, index: number, days?: string): Shift {
    // `days` is one string that is searched for the two-letter code, so "MO TH" means Mondays and
    // Thursdays. Without it, any day will do.
    const tomorrow = this.today.plus({ days: 1 }).toMillis();
    return this.pick(
      person,
      index,
      ({ startsAt }) =>
        startsAt >= tomorrow && (!days || days.includes(weekdayOf(this.dayOf(startsAt)))),
    );
  }

  /** A person's shifts before today, the latest being -1. */
  last(person: string, index: number): Shift {
    return this.pick(person, index, ({ endsAt }) => endsAt < this.today.toMillis());
  }

  dayOf(ms: number): DateTime {
    return DateTime.fromMillis(ms, { zone: this.today.zone }).startOf('day');
  }

  /**
   * Counts in the order in which shifts were added, not by date, so a person's shifts should be
   * added from early to late. A negative index counts from the end. It throws where nothing fits,
   * so that a mistake in the data shows at once.
   */
  private pick(person: string, index: number, isMeant: (shift: Shift) => boolean): Shift {
    const own = this.shifts.filter(({ memberId }) => memberId === memberIdOf(person));
    const shift = own.filter(isMeant).at(index);
    if (!shift) throw new Error(`${person} has no such shift`);
    return shift;
  }

  /** Asks people to take a shift. In a swap, an answer comes with the shifts offered for it. */
  ask(
    shift: Shift,
    type: EventRequestType,
    people: Answers,
    more: Partial<NonNullable<Shift['request']>> = {},
  ): Shift {
    const invitedAt = this.today.minus({ days: 1 }).toMillis() + 9 * HOUR;
    const answers = Object.entries(people).flatMap(([person, answer], index) => {
      // Wrapping and flattening lets a bare status and a list be read alike.
      const [status, ...offered] = [answer].flat() as [EventAnswerStatus, ...Shift[]];
      const hasAnswered = status !== EventAnswerStatus.Waiting;
      // Without an offer there is still one answer, just without an eventId. Two offers give two
      // answers, whose ids end in -1 and -2.
      return (offered.length ? offered : [undefined]).map((offer, place) => ({
        _id: `${shift._id}-${person}-${place + 1}`,
        memberId: memberIdOf(person),
        status,
        createdAt: invitedAt,
        ...(offer && { eventId: offer._id }),
        ...(hasAnswered && {
          inAppSeenAt: invitedAt + index * HOUR,
          updatedAt: invitedAt + (index + 1) * HOUR,
        }),
      }));
    });
    const memberId = shift.memberId ?? undefined;
    // Changes the kept shift itself and replaces a request that it already had.
    return Object.assign(shift, { request: { type, memberId, answers, ...more } });
  }
}
