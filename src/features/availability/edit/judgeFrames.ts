import type { TimeFrame } from '@/model/time/TimeFrame';

/** What is wrong with the times of one day. Those that only touch should be one. */
export function judgeFrames(frames: readonly TimeFrame[]): 'empty' | 'overlapping' | undefined {
  if (frames.some(({ startInMin, endInMin }) => startInMin >= endInMin)) return 'empty';
  const [first, second] = frames;
  const isOverlapping =
    first &&
    second &&
    Math.max(first.startInMin, second.startInMin) <= Math.min(first.endInMin, second.endInMin);
  return isOverlapping ? 'overlapping' : undefined;
}
