import { unlessRefused } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { memberService } from '@/model/organisation/members/memberService';

/** What managers have written about a member. */
export function useMemberNotes(memberId: string) {
  const read = useRead({
    ...memberService.getNotes.query(memberId),
    retry: unlessRefused,
  });
  return { memberNotes: read.data, read };
}

/** The member's shifts at whose clocking somebody left a note, and who did. */
export function useMemberClockingNotes(memberId: string) {
  const read = useRead({
    ...memberService.getClockingNotes.query(memberId),
    retry: unlessRefused,
  });
  const { events: shiftWithClockingNotes = [], members: clockingNotesMembers = [] } =
    read.data ?? {};
  return { shiftWithClockingNotes, clockingNotesMembers, read };
}
