import type { DateTime } from 'luxon';
import { getTimeOfDay, nextTimeOfDay, setTimeOfDay } from '@/model/time/wallClock';
import type { EventManageFormValues } from '../values/EventManageFormValues';

type Times = Pick<EventManageFormValues, 'startsAt' | 'endsAt'>;

/** The shift with another start, and an end at the same time of day as before. */
const startAt = (startsAt: DateTime, { endsAt }: Times): Times => ({
  startsAt,
  endsAt: nextTimeOfDay(startsAt, getTimeOfDay(endsAt.isValid ? endsAt : startsAt)),
});

export const moveToDay = (times: Times, { year, month, day }: DateTime): Times =>
  startAt(times.startsAt.set({ year, month, day }), times);

export const moveStart = (times: Times, minutes: number): Times =>
  startAt(setTimeOfDay(times.startsAt, minutes), times);

export const moveEnd = ({ startsAt }: Times, minutes: number): Times => ({
  startsAt,
  endsAt: nextTimeOfDay(startsAt, minutes),
});
