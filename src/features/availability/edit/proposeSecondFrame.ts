import { TimeFrame } from '@/model/time/TimeFrame';
import { NUMBER_OF_MINUTES_PER_DAY } from '@/model/time/units';
import { judgeFrames } from './judgeFrames';

/** Between two times of a day, and the shortest that is worth proposing. */
const HOUR = 60;

/**
 * What a second time of the day starts from: the company's working day, or what the first leaves free of
 * it, or else of the whole day. A first one that nobody has changed yet says nothing about that.
 */
export function proposeSecondFrame(first: TimeFrame, usual: TimeFrame): TimeFrame {
  const { startInMin, endInMin } = usual;
  const isUnchanged = first.startInMin === startInMin && first.endInMin === endInMin;
  if (isUnchanged || judgeFrames([first, usual]) !== 'overlapping') return usual;
  const before = first.startInMin - HOUR;
  const after = first.endInMin + HOUR;
  const free = [
    [after, endInMin],
    [startInMin, before],
    [after, NUMBER_OF_MINUTES_PER_DAY],
    [0, before],
  ].find(([start = 0, end = 0]) => end - start >= HOUR);
  return free ? new TimeFrame(...free) : usual;
}
