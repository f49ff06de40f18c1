import type { DateTime } from 'luxon';
import { staysFresh } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** How much a member works in the week of a day, in whole hours. */
export function useWorkingHours(memberId: string, day: DateTime, enabled: boolean) {
  const { data } = useRead({
    ...memberService.getWorkingHours.query(memberId, day),
    select: (hours) => Math.round(hours || 0),
    ...staysFresh,
    enabled,
  });
  return data;
}
