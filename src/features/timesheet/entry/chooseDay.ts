type Span = { from: number; to: number };

/** On which day of a week forgotten hours are most likely: today, else the first one that its pay period holds. */
export function chooseDay(now: number, period: Span, week: Span = period): number {
  const from = Math.max(week.from, period.from);
  return now >= from && now <= Math.min(week.to, period.to) ? now : from;
}
