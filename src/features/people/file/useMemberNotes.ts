import { isRefusal } from '@/http/HttpError';
import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** Whoever may not read them is not told otherwise a moment later. */
const retry = (_count: number, error: unknown) => !isRefusal(error);

export const memberNotesKey = (memberId: string) => ['member-notes', memberId];

/** What managers have written about a member. */
export function useMemberNotes(memberId: string) {
  const read = useRead({
    queryKey: memberNotesKey(memberId),
    queryFn: () => memberService.getNotes(memberId),
    retry,
  });
  return { memberNotes: read.data, read };
}

/** The member's shifts at whose clocking somebody left a note, and who did. */
export function useMemberClockingNotes(memberId: string) {
  const read = useRead({
    queryKey: ['member-clocking-notes', memberId],
    queryFn: () => memberService.getClockingNotes(memberId),
    retry,
  });
  const { events: shiftWithClockingNotes = [], members: clockingNotesMembers = [] } =
    read.data ?? {};
  return { shiftWithClockingNotes, clockingNotesMembers, read };
}
