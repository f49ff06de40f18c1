import { useEffect, useEffectEvent } from 'react';

const listeners = new Set<() => void>();

/** For who is led elsewhere by a message: there a question would seem to be about what is behind it. */
export const withdrawQuestions = (): void => listeners.forEach((withdraw) => withdraw());

/** For what asks above all screens, and would outlive the one that it is about. */
export function useWithdrawal(onWithdraw: () => void): void {
  const withdraw = useEffectEvent(onWithdraw);
  useEffect(() => {
    const listener = () => withdraw();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, []);
}
