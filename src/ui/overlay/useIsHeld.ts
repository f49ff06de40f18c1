import { useIsLate } from '../useIsLate';

/** Whether a dialog or sheet stays for what it is sending. Where no answer comes, nobody is kept waiting for it. */
export function useIsHeld(isBusy = false): boolean {
  const isLate = useIsLate(undefined, isBusy);
  return isBusy && !isLate;
}
