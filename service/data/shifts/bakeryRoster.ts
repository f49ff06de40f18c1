import type { DateTime } from 'luxon';
import { PremiumCalculationType } from '@/model/scheduling/clocking/EventPremium';
import { memberIdOf } from '../bakery';
import type { Company } from '../companies';
import { separate } from '../perCompany';
import { addHappenings } from './happenings';
import { hygieneForm } from './punchForm';
import { punch, validate } from './punches';
import type { Shift } from './Shift';
import { managerOf, type Post, ShiftBook, weekdayOf } from './ShiftBook';

type Line = [
  person: string,
  post: Post,
  days: string,
  from: string,
  to: string,
  /** How many days from today the line ends; it goes on without it. */
  endsIn?: number,
];

/** Who works where, week after week. */
const roster: Line[] = [
  ['liam', 'bar', 'MO,TU', '06:30', '14:30'],
  ['liam', 'till', 'FR,SA,SU', '12:00', '20:00'],
  ['genevieve', 'oven', 'TU,WE,TH,FR,SA', '04:00', '12:00'],
  ['chloe', 'oven', 'MO,TU,WE,TH,FR', '05:00', '13:00'],
  ['ines', 'oven', 'TH,FR,SA,SU', '22:00', '06:00'],
  ['jean-philippe', 'van', 'MO,TU,WE,TH,FR', '05:30', '13:30', 6],
  ['noah', 'van', 'SA,SU', '05:30', '11:30', 12],
  ['marcus', 'bar', 'MO,TU,WE,TH,FR', '09:00', '17:00'],
  ['samira', 'bar', 'WE,TH,FR,SA,SU', '06:30', '14:30'],
  ['ben', 'till', 'MO,TU,WE,TH', '12:00', '20:00'],
  ['sofia', 'kiosk', 'MO,TU,WE', '05:30', '13:30'],
  ['sofia', 'bar', 'TH,FR', '12:00', '20:00'],
  ['emma', 'kiosk', 'TH,FR,SA,SU', '05:30', '13:30'],
  ['emma', 'counter', 'WE', '13:00', '21:00'],
  ['diego', 'counter', 'MO,TU,FR,SA,SU', '13:00', '21:00'],
];

const WEEKS = 8;

export const nightPremium = {
  _id: 'premium-night',
  names: { en: 'Night', fr: 'Nuit', es: 'Noche' },
  code: 'NIGHT',
  calculationType: PremiumCalculationType.HOURLY_BONUS,
  calculationAmount: 2.5,
};
export const sundayPremium = {
  _id: 'premium-sunday',
  names: { en: 'Sunday', fr: 'Dimanche', es: 'Domingo' },
  code: 'SUNDAY',
  calculationType: PremiumCalculationType.HOURLY_MULTIPLIER,
  calculationAmount: 1.25,
};

const openingTasks = ['task-machine', 'task-terrace', 'task-milk'];

/** Eight weeks around today, of which the last is not published yet. */
export function createBakeryShifts(company: Company, today: DateTime): Shift[] {
  const book = new ShiftBook(today);
  const firstDay = today.minus({ days: today.weekday % 7, weeks: WEEKS / 2 });
  const yesterday = today.minus({ days: 1 });
  const firstDraft = firstDay.plus({ weeks: WEEKS - 1 });

  for (let number = 0; number < WEEKS * 7; number++) {
    const day = firstDay.plus({ days: number });
    for (const [index, [person, post, days, from, to, endsIn]] of roster.entries()) {
      const lastDay = endsIn === undefined ? undefined : today.plus({ days: endsIn });
      const weekday = weekdayOf(day);
      if (!days.includes(weekday) || (lastDay && day > lastDay)) continue;

      const isDraft = day >= firstDraft;
      const until = lastDay ? `;UNTIL=${lastDay.toFormat('yyyyMMdd')}T235959Z` : '';
      const premiums = [
        ...(to < from ? [nightPremium] : []),
        ...(weekday === 'SU' ? [sundayPremium] : []),
      ];
      const shift = book.add(post, day, from, to, {
        memberId: memberIdOf(person),
        rrule: `FREQ=WEEKLY;INTERVAL=1;BYDAY=${days}${until}`,
        code: `LF-${101 + index}`,
        isDraft,
        premiums,
        ...(!isDraft && { seenAt: day.minus({ days: 9 }).toMillis() }),
        ...(post === 'bar' && {
          // Yesterday nobody counted the milk.
          tasks: openingTasks.map((taskId) => ({
            taskId,
            completed: day < (taskId === 'task-milk' ? yesterday : today),
          })),
        }),
      });
      if (post === 'oven' || post === 'bar')
        shift.clocking = { ...shift.clocking, in: { formId: hygieneForm._id } };
    }
  }
  addHappenings(book);
  clockIn(book, company);
  return separate(book.shifts);
}

/** Everybody has clocked until now, but for the employee who is to try it. */
function clockIn({ shifts, today }: ShiftBook, company: Company): void {
  const [paidUntil, checkedUntil] = [today.minus({ weeks: 2 }), today.minus({ days: 4 })];
  const worked = shifts
    .filter(({ memberId, isDraft, isCancelled }) => memberId && !isDraft && !isCancelled)
    .filter(({ startsAt }) => startsAt < today.plus({ days: 1 }).toMillis());
  for (const [number, shift] of worked.entries()) {
    const isForLiam = shift.memberId === memberIdOf('liam') && shift.startsAt >= today.toMillis();
    if (!isForLiam) punch(shift, number, company);
    if (shift.endsAt < checkedUntil.toMillis())
      validate(
        shift,
        managerOf(shift.teamId === 'team-bakery' ? 'oven' : 'bar'),
        shift.endsAt < paidUntil.toMillis(),
      );
  }
}
