import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { announce } from '@/platform/announce';
import type { DryRun } from './issues';
import type { PunchPlace } from './punchPlace';
import { isPunched, type PunchKind, type PunchResult } from './sendPunch';
import { usePlaceAlert } from './usePlaceAlert';

type Attempt = { kind: PunchKind; eventId: string; send: () => Promise<PunchResult> };

type Options = {
  onPunched: () => void;
  /** The person has to explain something first. */
  onUnexplained: (dryRun: DryRun, place: PunchPlace) => void;
};

/** Clocks in or out, once: after a lost answer, a punch that the service has is not sent again. */
export function usePunch({ onPunched, onUnexplained }: Options) {
  const { t } = useTranslation();
  const showPlaceAlert = usePlaceAlert();
  return useWrite({
    write: ({ send }: Attempt) => send(),
    idOf: ({ kind, eventId }) => `${kind} ${eventId}`,
    findAnswer: async (attempt): Promise<PunchResult | undefined> =>
      (await isPunched(attempt)) ? { state: 'punched' } : undefined,
    invalidates: ({ eventId }) => keysOfEvent(eventId),
    onDone: (result, { kind }) => {
      if (result.state === 'punched') {
        announce(t(kind === 'in' ? 'event:text.WORKING' : 'event:text.DONE'));
        onPunched();
      } else if (result.state === 'unlocated') showPlaceAlert(result.place);
      else onUnexplained(result.dryRun, result.place);
    },
  });
}
