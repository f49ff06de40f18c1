import { useCatchBack } from '../useCatchBack';
import { useIsLate } from '../useIsLate';

/**
 * Stands in a form while it is sent: going back would throw away what was typed, and a failure would have
 * nothing to try again. Where no answer comes, nobody is kept waiting for it.
 */
export function StayingOpen() {
  useCatchBack(!useIsLate());
  return null;
}
