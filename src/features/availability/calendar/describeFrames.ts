import type { Json } from '@/http/Json';
import { i18n } from '@/i18n/i18n';
import type { ScheduleAvailabilityTimeFrame } from '@/model/scheduling/availability/scheduleAvailability';
import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';

const { t } = i18n;

type Span = { start: number; end: number };

/** What is left of the spans beside a later one, which lies over them. */
const cutOut = (spans: readonly Span[], { start, end }: Span): Span[] =>
  spans
    .flatMap((one) => [
      { start: one.start, end: Math.min(one.end, start) },
      { start: Math.max(one.start, end), end: one.end },
    ])
    .filter((one) => one.start < one.end);

/** What a day's bar shows, in words: "Available 8:00 - 12:00, 13:00 - 17:00". */
export function describeFrames(
  frames: readonly Json<ScheduleAvailabilityTimeFrame>[],
  writeTime: (minutes: number) => string,
): string {
  const free = frames.reduce<Span[]>(
    (spans, { start, end, available }) => [
      ...cutOut(spans, { start, end }),
      ...(available ? [{ start, end }] : []),
    ],
    [],
  );
  const spans: Span[] = [];
  for (const { start, end } of free.sort((a, b) => a.start - b.start)) {
    const last = spans.at(-1);
    if (last?.end === start) last.end = end;
    else spans.push({ start, end });
  }
  if (!spans.length) return frames.length ? t('availability:unavailable') : '';
  const isWhole = spans.some(({ start, end }) => end - start === NUMBER_OF_MINUTES_PER_DAY);
  const times = spans.map(({ start, end }) => `${writeTime(start)} - ${writeTime(end)}`);
  return `${t('availability:available')}${isWhole ? '' : ` ${times.join(', ')}`}`;
}
