import { closeScreen } from '@/ui/closeScreen';

type Navigation = { getParent: () => Parameters<typeof closeScreen>[0] | undefined };

/** Closes all screens of the punch. */
export function closeClocking(navigation: Navigation): void {
  const modal = navigation.getParent();
  if (modal) closeScreen(modal);
}
