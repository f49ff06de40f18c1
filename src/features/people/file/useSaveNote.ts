import { isNotFound } from '@/http/HttpError';
import { keyOf } from '@/http/reading';
import { useCurrentMember } from '@/model/account/SessionContext';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberService } from '@/model/organisation/members/memberService';
import { isSameText } from '@/ui/form/isSameText';
import { useChange } from '@/ui/form/useChange';
import { useCreate } from '@/ui/form/useCreate';

type Text = { note: string };

/** Adds a note about a member. */
export function useCreateNote(memberId: string, onDone: () => void) {
  const ownId = useCurrentMember()?._id;
  return useCreate<Text, MemberNote>({
    load: () => memberService.getNotes(memberId),
    isFrom: ({ note, createdByMemberId }, text) =>
      isSameText(note, text.note) && createdByMemberId === ownId,
    async write({ note }, [made]) {
      if (made) await memberService.updateNote(memberId, made._id, note);
      else await memberService.createNote(memberId, note);
    },
    invalidates: [keyOf(memberEndpoints.get, memberId), keyOf(memberEndpoints.getNotes, memberId)],
    onDone,
  });
}

/** Changes a note that somebody has `seen` so. */
export function useChangeNote(memberId: string, seen: MemberNote, onDone: () => void) {
  return useChange<Text, MemberNote, void>({
    seen: { note: seen.note },
    async load() {
      const notes = await memberService.getNotes(memberId);
      return notes.find(({ _id }) => _id === seen._id) ?? seen;
    },
    read: ({ note }) => ({ note }),
    texts: ['note'],
    async send({ note }) {
      try {
        await memberService.updateNote(memberId, seen._id, note);
      } catch (error) {
        if (!isNotFound(error)) throw error;
        // Somebody has deleted it: what was written since is not lost with it.
        await memberService.createNote(memberId, note);
      }
    },
    invalidates: [keyOf(memberEndpoints.getNotes, memberId)],
    onDone,
  });
}
