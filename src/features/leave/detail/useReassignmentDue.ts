import { useStoredMap } from '@/startup/storage';

/**
 * Whether the shifts of a leave that was approved here still have to be given away. Nobody else knows:
 * it outlasts the screen and the app, until it is done.
 */
export function useReassignmentDue(leaveRequestId: string) {
  const [due, setDue] = useStoredMap<string[]>('leaveToReassign', []);
  return {
    isDue: due.includes(leaveRequestId),
    setIsDue: (isDue: boolean) =>
      setDue((current) => [
        ...current.filter((id) => id !== leaveRequestId),
        ...(isDue ? [leaveRequestId] : []),
      ]),
  };
}
