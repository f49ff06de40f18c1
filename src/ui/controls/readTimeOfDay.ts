import { NUMBER_OF_MINUTES_PER_HOUR } from '@/model/time/units';

/** Minutes of the day, from a time as people type it: "7:30 pm", "19h30", "1930"; nothing from other texts. */
export function readTimeOfDay(text: string): number | undefined {
  const [, hours = '', minutes = '0', half] =
    /^(\d{1,2})\s*[:.h]?\s*(\d{2})?\s*(?:([ap])\.?\s?m?\.?)?$/i.exec(text.trim()) ?? [];
  const [hour, minute] = [Number(hours), Number(minutes)];
  if (!hours || minute > 59 || hour > 23 || (half && (hour < 1 || hour > 12))) return undefined;
  const start = half ? (hour % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : hour;
  return start * NUMBER_OF_MINUTES_PER_HOUR + minute;
}
