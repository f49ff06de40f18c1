/*
 * Waits half a second once the session data wants a review, then asks. The service is told through
 * reviewLater only when askForReview resolves to true, and a failure of either call ends as a log
 * warning.
 */
import { useEffect } from 'react';
import { accountService } from '@/model/account/accountService';
import { useSessionContext } from '@/model/account/SessionContext';
import { log } from '@/platform/log';
import { askForReview } from '@/platform/storeReview';

const DELAY = 500;

async function ask() {
  if (await askForReview()) await accountService.reviewLater();
}

/** Asks the person for a review in the store when the service wants one. */
export function useStoreReview(): void {
  const { currentUserSessionData } = useSessionContext();
  const isWanted = currentUserSessionData?.askForStoreReview === true;
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      ask().catch(() => log.warn('No review could be asked for'));
    }, DELAY);
    // Leaving the screen or a withdrawn wish within the delay cancels the request.
    return () => clearTimeout(timer);
  }, [isWanted]);
}
