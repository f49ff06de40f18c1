import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { NUMBER_OF_MILLISECONDS_PER_HOUR } from '@/model/time/units';
import type { OfCustomForm, OfIrregularity } from '@/routes/clocking';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { instanceOfGeoPosition } from './punchPlace';
import type { PunchKind, PunchResult } from './sendPunch';
import { usePunch } from './usePunch';

interface Screens {
  /** Shows the questions for the safety of all. */
  openForm: (form: OfCustomForm) => void;
  /** Comes back from them. */
  leaveForm: () => void;
  /** Asks about what is unusual; that screen then sends the punch with the answers. */
  openIrregularity: (irregularity: OfIrregularity) => void;
}

/** A question that was left open for longer is about a punch of another time, perhaps of another day. */
export const LONGEST_WAIT = NUMBER_OF_MILLISECONDS_PER_HOUR;

/** Shifts whose questions were passed just now: what is known of them may be older. */
const passed = new Set<string>();

/**
 * The whole way of a punch. Who starts to work answers the questions that come with the shift. `send` asks
 * the service about the punch (`sendPunch`) and sends it, unless something is left to explain. After a lost
 * answer the next press finds out whether it counts (`usePunch`). Then the screens close.
 */
export function useClock({ openForm, leaveForm, openIrregularity }: Screens) {
  const close = useCloseScreen('stack');
  const { run, isRunning } = usePunch({
    onPunched: close,
    onUnexplained: (dryRun, place) =>
      openIrregularity({ dryRun, geoPosition: instanceOfGeoPosition(place) ? place : undefined }),
  });

  /** Resolves with the failure, if there was one. */
  async function clock(
    kind: PunchKind,
    { _id: eventId, clocking }: ScheduleEvent,
    send: () => Promise<PunchResult>,
  ): Promise<unknown> {
    if (kind === 'in' && clocking?.in?.isFormDue && !passed.has(eventId)) {
      const askedAt = Date.now();
      const hasPassed = await new Promise<boolean>((onFormSubmit) =>
        openForm({ eventId, onFormSubmit }),
      );
      if (!hasPassed) return close();
      passed.add(eventId);
      leaveForm();
      if (Date.now() > askedAt + LONGEST_WAIT) return undefined;
    }
    return run({ kind, eventId, send });
  }
  return { clock, isClocking: isRunning };
}
