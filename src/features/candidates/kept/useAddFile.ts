import { useRef } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { CandidateManagerAttachment } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import type { PickedFile } from '@/platform/filePicker';
import { useCreate } from '@/ui/form/useCreate';
import { candidateKey } from '../useCandidate';

/** Puts a file to those about a candidate. */
export function useAddFile(candidateId: string) {
  const { addManagerAttachment, getById } = useCandidatesApi();
  const ownId = useCurrentMember()?._id;
  /** What could not be added, as far as anybody knows. */
  const failed = useRef<PickedFile>(undefined);
  const { run, isRunning } = useCreate<PickedFile, CandidateManagerAttachment>({
    load: async () => (await getById(candidateId)).candidate.managerAttachments ?? [],
    isFrom: ({ fileName, createdByMemberId }, { name }) =>
      fileName === name && createdByMemberId === ownId,
    async write(file) {
      // What an earlier choice has made stays: this one is another file.
      await addManagerAttachment(candidateId, file);
    },
    invalidates: [candidateKey(candidateId)],
    onDone() {
      failed.current = undefined;
    },
  });
  return {
    isRunning,
    add(file: PickedFile) {
      const { name, sizeInBytes } = failed.current ?? {};
      // Chosen again it is the same, though the device gives it another address.
      if (file.name !== name || file.sizeInBytes !== sizeInBytes) failed.current = file;
      return run(failed.current ?? file);
    },
  };
}
