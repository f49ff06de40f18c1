import { makeSearchable } from '@/model/collections/makeSearchable';
import { budgetEndpoints } from '@/model/scheduling/budget/endpoints';
import { BudgetType } from '@/model/scheduling/budget/ValidateBudget';
import { premiumEndpoints } from '@/model/scheduling/premium/endpoints';
import { PremiumHoursCalculationType } from '@/model/scheduling/premium/Premium';
import { taskEndpoints } from '@/model/scheduling/task/endpoints';
import { atCompany, weekOf } from '../data/calendar';
import { nightPremium, sundayPremium } from '../data/shifts/bakeryRoster';
import { selectShifts } from '../data/shifts/selectShifts';
import { spansAfter } from '../data/shifts/series';
import { sumHours } from '../data/shifts/workingHours';
import { sideListsFor } from '../data/sideLists';
import { applicableTasks, tasksOf } from '../data/tasks';
import { HOUR } from '../frame/durations';
import { handle } from '../frame/handle';
import { premiumFields } from './shiftFields';

const WEEKLY_HOURS = 160;

const hoursCalculationType = PremiumHoursCalculationType.OVERLAP;
const night = { ...nightPremium, hoursCalculationType };
const sunday = { ...sundayPremium, hoursCalculationType };

/** What a shift that is being planned brings with it, and what it costs. */
export const planning = [
  handle(
    premiumEndpoints.getApplicable,
    {
      body: {
        startsAt: 'number',
        endsAt: 'number',
        'rrule?': 'string',
        'memberId?': 'string',
        'divisionId?': 'string',
        teamId: 'string',
        skillId: 'string',
        'locationId?': 'string',
        timeZone: 'string',
        isStandby: 'boolean',
        isReplacement: 'boolean',
        'eventId?': 'string',
      },
    },
    ({ company, body }) => {
      const [start, end] = [body.startsAt, body.endsAt].map((at) => atCompany(company, at));
      const isNight = !!start && !!end && !start.hasSame(end, 'day');
      return [
        { ...night, selected: isNight },
        { ...sunday, selected: start?.weekday === 7 },
      ];
    },
  ),
  handle(
    premiumEndpoints.get,
    { query: { includeRelationships: 'boolean' } },
    // They hold anywhere, and for everybody.
    () => ({ premiums: [night, sunday], members: [], teams: [], skills: [], locations: [] }),
  ),
  handle(
    taskEndpoints.getApplicable,
    {
      body: {
        startsAt: 'number',
        endsAt: 'number',
        'rrule?': 'string',
        'memberId?': 'string',
        teamId: 'string',
        skillId: 'string',
        locationId: 'string',
        timeZone: 'string',
        includeRelationships: 'boolean',
      },
    },
    ({ body }) => applicableTasks(body.teamId),
  ),
  handle(
    taskEndpoints.getAll,
    { query: { q: 'string', skip: 'number', take: 'number' } },
    ({ company, query: { q, skip, take } }) => {
      const matching = tasksOf(company).filter(({ names }) =>
        Object.values(names).some((name) => makeSearchable(name).includes(makeSearchable(q))),
      );
      return { tasks: matching.slice(skip, skip + take), total: matching.length };
    },
  ),
  handle(
    budgetEndpoints.getImpacted,
    {
      body: {
        startsAt: 'number',
        endsAt: 'number',
        timeZone: 'string',
        teamId: 'string',
        skillId: 'string',
        'locationId?': 'string',
        memberIds: ['string'],
        openSlotCount: 'number',
        isDraft: 'boolean',
        'rrule?': 'string',
        breakPeriodInM: 'number',
        extraPaidTimeInM: 'number',
        premiums: [premiumFields],
      },
    },
    (call) => {
      const { startsAt, endsAt, teamId, breakPeriodInM, openSlotCount, rrule } = call.body;
      const { viewer } = call;
      const hours = ((endsAt - startsAt) / HOUR - breakPeriodInM / 60) * (openSlotCount || 1);
      const others = rrule ? spansAfter(call.body) : [];
      const added = new Map<number, number>();
      for (const span of [{ startsAt }, ...others]) {
        const week = weekOf(call.company, span.startsAt).toMillis();
        added.set(week, (added.get(week) ?? 0) + hours);
      }
      const budget = {
        names: { en: 'Weekly hours', fr: 'Heures par semaine', es: 'Horas semanales' },
        value: WEEKLY_HOURS,
        type: BudgetType.HOUR,
        teamIds: [teamId],
        periods: [...added].map(([fromDate, more]) => {
          const toDate = atCompany(call.company, fromDate).plus({ weeks: 1 }).toMillis() - 1;
          const planned = selectShifts(viewer, { fromDate, toDate }, { forTeamIds: [teamId] });
          const totalWD = sumHours(planned);
          const total = sumHours(planned.filter(({ isDraft }) => !isDraft));
          const remainingWithShifts = WEEKLY_HOURS - total - more;
          return {
            fromDate,
            toDate,
            total,
            totalWD,
            totalWithShifts: total + more,
            remaining: WEEKLY_HOURS - total,
            remainingWD: WEEKLY_HOURS - totalWD,
            remainingWithShifts,
            overtime: 0,
            paid: 0,
            days: {},
            warning: remainingWithShifts < 0 || undefined,
          };
        }),
      };
      const { members, teams, skills, locations } = sideListsFor(budget, viewer);
      return { budgets: [budget], members, teams, skills, locations };
    },
  ),
];
