import { closeScreen } from '@/ui/closeScreen';

const DELAY = 500;

/** Closes a screen that has nothing to show. The alert is there first. */
export function closeAfterAlert(navigation: Parameters<typeof closeScreen>[0]) {
  setTimeout(() => closeScreen(navigation), DELAY);
}
