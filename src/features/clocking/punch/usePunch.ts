import { useRef } from 'react';
import { keysOfEvent } from '@/features/shifts/events/eventKeys';
import { isRefusal } from '@/http/HttpError';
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
  /** Punches that may count though no answer came. */
  const unheard = useRef(new Set<string>());
  return useWrite({
    mayRepeat: true,
    async write(attempt: Attempt): Promise<PunchResult> {
      const id = `${attempt.kind} ${attempt.eventId}`;
      if (unheard.current.has(id) && (await isPunched(attempt))) return { state: 'punched' };
      return attempt.send().catch((error: unknown) => {
        if (!isRefusal(error)) unheard.current.add(id);
        throw error;
      });
    },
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
