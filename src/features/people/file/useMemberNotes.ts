import { isRefusal } from '@/http/HttpError';
import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** Whoever may not read them is not told otherwise a moment later. */
const retry = (_count: number, error: unknown) => !isRefusal(error);

/** What managers have written about a member. */
export function useMemberNotes(memberId: string) {
  const read = useRead({
    ...memberService.getNotes.query(memberId),
    retry,
  });
  return { memberNotes: read.data, read };
}

/** The member's shifts at whose clocking somebody left a note, and who did. */
export function useMemberClockingNotes(memberId: string) {
  const read = useRead({
    ...memberService.getClockingNotes.query(memberId),
    retry,
  });
  const { events: shiftWithClockingNotes = [], members: clockingNotesMembers = [] } =
    read.data ?? {};
  return { shiftWithClockingNotes, clockingNotesMembers, read };
}
