import { useCloseScreen } from '@/ui/useCloseScreen';

const DELAY = 500;

/** Closes a screen that has nothing to show. The alert is there first. */
export function useCloseAfterAlert(): () => void {
  const close = useCloseScreen();
  return () => void setTimeout(close, DELAY);
}
