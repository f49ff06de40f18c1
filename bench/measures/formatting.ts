/*
 * Times how many rows of a long list the app's formatters write in a second, and how many bare
 * Intl formatters do. The same prepared shifts go through both writers, one after the other in
 * each round. The best round of each writer counts, and their ratio is what the limit applies to.
 */
import { DateTime, Duration } from 'luxon';
import { createLocalization } from '@/model/formatting/createLocalization';

const ROWS = 20_000;
const ROUNDS = 15;
/**
 * A quarter of an hour in milliseconds.
 */
const QUARTER = 900_000;

const { formatDate, formatDuration, formatMoney, formatTime } = createLocalization({
  language: 'fr',
  general: { notDefined: '' },
  distanceFormats: { tokens: { km: 'km', m: 'm' } },
  durationFormats: {
    short: "d'd' h'h' m'm'",
    shortHours: "h'h'",
    shortMinutes: "m'm'",
    shortTime: "h'h' m'm'",
    default: '',
  },
  moneyFormats: { hourlyMoney: { short: '{{money}}/h' } },
});

/**
 * Made once and before the timing, so the floor holds the cost of formatting without that of
 * creating formatters.
 */
const day = new Intl.DateTimeFormat('fr', { dateStyle: 'medium' });
const time = new Intl.DateTimeFormat('fr', { timeStyle: 'short' });
const money = new Intl.NumberFormat('fr-CA', { style: 'currency', currency: 'CAD' });

/**
 * Starts lie 15 minutes apart, so 96 rows share a UTC date; lengths run from 15 minutes to 10
 * hours and then begin again. The values for both writers are made here, outside the timed loop.
 */
const shifts = Array.from({ length: ROWS }, (_, row) => {
  const startsAt = DateTime.utc(2025).plus(row * QUARTER);
  const length = Duration.fromMillis((1 + (row % 40)) * QUARTER);
  return { startsAt, length, at: startsAt.toMillis(), pay: row / 8 };
});
type Shift = (typeof shifts)[number];

/** A row of a long list: when a shift is, how long, and what it pays. */
const asTheApp = ({ startsAt, length, pay }: Shift) =>
  [formatDate(startsAt), formatTime(startsAt), formatDuration(length), formatMoney(pay)].join();
const asIntl = ({ at, pay }: Shift) => [day.format(at), time.format(at), money.format(pay)].join();

/**
 * 20,000 rows in 400 ms give 50,000 a second.
 */
function rowsPerSecond(write: (shift: Shift) => string): number {
  const start = performance.now();
  for (const shift of shifts) write(shift);
  return Math.round((ROWS / (performance.now() - start)) * 1000);
}

/** A long list's texts, beside the bare `Intl` calls for the same row. */
export function measure() {
  const rounds = Array.from({ length: ROUNDS }, () => [
    rowsPerSecond(asTheApp),
    rowsPerSecond(asIntl),
  ]);
  // Column 0 is the app and column 1 is Intl. More rows are better, so the ratio is turned round:
  // 200,000 by Intl against 50,000 by the app means 4 times the time for each row.
  const [value = 0, floor = 0] = [0, 1].map((of) => Math.max(...rounds.map((r) => r[of] ?? 0)));
  return [
    { name: 'Rows formatted in a second', value, floor },
    {
      name: '  the time of each',
      unit: '× Intl',
      value: Number((floor / value).toFixed(1)),
      limit: 8,
      floor: 1,
    },
  ];
}
