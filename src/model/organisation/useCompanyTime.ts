import { useCurrentGroup } from '@/model/account/SessionContext';
import { readInstant } from '@/model/time/instants';

/** Reads days and periods as they are in the company, wherever the phone is. */
export function useCompanyTime() {
  const { timeZone } = useCurrentGroup() ?? {};
  return (ms: number) => readInstant(ms, timeZone);
}
