import type { Json } from '@/http/Json';
import { HolidayLeaveRequestWithRelations } from '../leave/LeaveRequestWithRelations';
import { readTimesheet } from './readTimesheet';
import type { TimesheetByPeriod } from './TimesheetByPeriod';

const read = (json: object) => readTimesheet(json as Json<TimesheetByPeriod>);

const answer = {
  overtimeHours: 1.5,
  members: [{ _id: 'ana', fName: 'Ana', lName: 'Roy' }],
  skills: [{ _id: 'cook', names: { en: 'Cook' } }],
  leaveRequests: [
    { _id: 'l1', memberId: 'ana', createdByMemberId: 'gone', holidayId: 'xmas', skillId: 'cook' },
    { _id: 'l2', memberId: 'ana', createdByMemberId: 'ana' },
  ],
  weeks: {
    '1766908800000': {
      overtimeEntries: [
        { note: 'yes', adHoc: true, timeFrame: 'WEEKLY' },
        { adHoc: true, timeFrame: 'DAILY' },
        { adHoc: false, timeFrame: 'WEEKLY' },
      ],
      days: {
        '1767157200000': {
          regularHours: 7.08,
          expenses: [{ year: 2025, month: 12, day: 31, amount: 9 }],
          events: [
            {
              _id: 'e',
              memberId: 'ana',
              skillId: 'cook',
              regularHours: 7.0833,
              clocking: { validatedByMemberId: 'ana' },
            },
            { _id: 'f', memberId: 'gone' },
          ],
        },
      },
    },
    '1767513600000': {},
  },
};

it('joins the shifts of every day and keeps the order of weeks and days', () => {
  const { weeks, overtimeHoursDuration } = read(answer);
  expect(overtimeHoursDuration.as('minutes')).toBe(90);
  expect(Object.keys(weeks)).toEqual(['1766908800000', '1767513600000']);

  const [week, emptyWeek] = Object.values(weeks);
  expect(week?.weeklyAdhocPremiums.map(({ note }) => note)).toEqual(['yes']);
  expect(emptyWeek).toMatchObject({ days: {}, weeklyAdhocPremiums: [] });
  expect(emptyWeek?.regularHoursDuration.toMillis()).toBe(0);

  const [day] = Object.values(week?.days ?? {});
  expect(day?.regularHoursDuration.as('minutes')).toBe(425);
  expect(day?.expenses?.[0]?.dateTime.toISODate()).toBe('2025-12-31');
  const [worked, orphan] = day?.events ?? [];
  expect(worked?.member?.fullName).toBe('Ana Roy');
  expect(worked?.skill?.getLocalizedName('en')).toBe('Cook');
  expect(worked?.clockingWithRelations?.validatedByMember?._id).toBe('ana');
  expect(worked?.regularHoursDuration?.as('minutes')).toBe(425);
  expect(orphan).toMatchObject({ member: undefined, regularHoursDuration: undefined });
});

it('joins the leave, that of holidays as a record of its own kind', () => {
  const [holiday, leave] = read(answer).leaveRequests;
  expect(holiday).toBeInstanceOf(HolidayLeaveRequestWithRelations);
  expect(holiday?.skill?._id).toBe('cook');
  expect(holiday?.createdByMember).toBeUndefined();
  expect(leave).not.toBeInstanceOf(HolidayLeaveRequestWithRelations);
  expect(leave?.createdByMember?._id).toBe('ana');
  expect(leave?.assignedManager).toBeUndefined();
});

it('reads a period in which nothing happened', () => {
  expect(read({})).toMatchObject({ weeks: {}, leaveRequests: [] });
});

it('puts the days of a week in their order, also where their keys begin anew with the year', () => {
  const { weeks } = read({
    weeks: { first: { days: { 364: { to: 1 }, 365: { to: 2 }, 1: { to: 3 } } } },
  });
  expect(weeks.first?.daysInOrder.map(([key]) => key)).toEqual(['364', '365', '1']);
});
