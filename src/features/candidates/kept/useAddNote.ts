/*
 * Supplies useCreate with what it needs to add a note: how to load the present ones, how to
 * recognise one's own by text and author, and how to write.
 */
import { useCurrentMember } from '@/model/account/SessionContext';
import type { CandidateManagerNote } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { isSameText } from '@/ui/form/isSameText';
import { useCreate } from '@/ui/form/useCreate';
import { candidateKey } from '../useCandidate';

/** Puts a note to those about a candidate. */
export function useAddNote(candidateId: string, onDone: () => void) {
  const { addManagerNote, deleteManagerNote, getById } = useCandidatesApi();
  const ownId = useCurrentMember()?._id;
  return useCreate<string, CandidateManagerNote>({
    load: async () => (await getById(candidateId)).candidate.managerNotes ?? [],
    isFrom: ({ note, createdByMemberId }, text) =>
      isSameText(note, text) && createdByMemberId === ownId,
    async write(text, [made]) {
      // Nobody can change it.
      if (made) await deleteManagerNote(candidateId, made._id);
      // Comes after the deletion, so that a note already made from this draft is replaced and does
      // not stand there twice.
      await addManagerNote(candidateId, text);
    },
    invalidates: [candidateKey(candidateId)],
    onDone,
  });
}
