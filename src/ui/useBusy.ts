import { useState } from 'react';

/** Whether the action is under way, and the action that tells. */
export function useBusy(action: () => Promise<void>): [isBusy: boolean, run: () => Promise<void>] {
  const [isBusy, setIsBusy] = useState(false);
  const run = async () => {
    setIsBusy(true);
    await action();
    setIsBusy(false);
  };
  return [isBusy, run];
}
