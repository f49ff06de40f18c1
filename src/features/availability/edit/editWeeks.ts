import {
  WeekDayAvailabilityDay,
  type WeekDayAvailabilityWeek,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { TimeFrame } from '@/model/time/TimeFrame';
import { SUNDAY_FIRST_WEEK_DAYS_LIST } from '@/model/time/weekdays';

/** A day of the week as it becomes. */
export const changeDay = (
  day: Partial<WeekDayAvailabilityDay>,
  change: Partial<WeekDayAvailabilityDay> = {},
): WeekDayAvailabilityDay => {
  const { day: weekday, isOn, timeFrames } = { ...day, ...change };
  return Object.assign(new WeekDayAvailabilityDay(), { day: weekday, isOn, timeFrames });
};

/** What people say of each day, and nothing else that the service may know of it. */
export const readWeeks = (weeks: readonly WeekDayAvailabilityWeek[]): WeekDayAvailabilityWeek[] =>
  weeks.map(({ days }) => ({
    days: [...days]
      .sort((a, b) => a.day - b.day)
      .map(({ timeFrames, ...day }) =>
        changeDay(day, {
          timeFrames: timeFrames.map(({ startInMin, endInMin, preferred }) =>
            Object.assign(new TimeFrame(startInMin, endInMin), { preferred }),
          ),
        }),
      ),
  }));

/** Off, a day keeps its hours for when it is on again; one that never had any is free from then on. */
export const switchDay = (day: WeekDayAvailabilityDay, isOn: boolean): WeekDayAvailabilityDay =>
  changeDay(day, { isOn, ...(!day.timeFrames.length && { timeFrames: [new TimeFrame()] }) });

/** A week in which somebody can always work. */
const createWeek = (): WeekDayAvailabilityWeek => ({
  days: SUNDAY_FIRST_WEEK_DAYS_LIST.map((day) =>
    changeDay({ day, isOn: true, timeFrames: [new TimeFrame()] }),
  ),
});

/** The first weeks, and new ones where there are not that many. */
export const resizeWeeks = (
  weeks: readonly WeekDayAvailabilityWeek[],
  count: number,
): WeekDayAvailabilityWeek[] =>
  Array.from({ length: count }, (_, index) => weeks[index] ?? createWeek());

/** The weeks with some days of one of them as they have become. */
export const replaceDays = (
  weeks: readonly WeekDayAvailabilityWeek[],
  weekIndex: number,
  changed: readonly WeekDayAvailabilityDay[],
): WeekDayAvailabilityWeek[] =>
  weeks.map((week, index) =>
    index === weekIndex
      ? { days: week.days.map((one) => changed.find(({ day }) => day === one.day) ?? one) }
      : week,
  );
