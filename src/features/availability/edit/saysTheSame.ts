import type { WeekDayAvailabilityBody } from '@/model/scheduling/availability/endpoints';
import type {
  WeekDayAvailability,
  WeekDayAvailabilityWeek,
} from '@/model/scheduling/availability/WeekDayAvailability';

const describeWeeks = (weeks: readonly WeekDayAvailabilityWeek[]) =>
  weeks.map(({ days }) =>
    [...days]
      .sort((a, b) => a.day - b.day)
      .map(({ isOn, timeFrames }) => [
        isOn,
        timeFrames.map(({ startInMin, endInMin, preferred }) => [
          startInMin,
          endInMin,
          !!preferred,
        ]),
      ]),
  );

/** Whether the record is what was sent. What is empty may be absent there. */
export function saysTheSame(record: WeekDayAvailability, body: WeekDayAvailabilityBody): boolean {
  const describe = ({ weeks, ...rest }: Partial<WeekDayAvailabilityBody>) =>
    JSON.stringify([
      describeWeeks(weeks ?? []),
      (Object.keys(body) as (keyof typeof rest)[]).map((name) => {
        const value = rest[name];
        return value === '' || (Array.isArray(value) && !value.length) ? null : (value ?? null);
      }),
    ]);
  return describe(record) === describe(body);
}
