import { useRef } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { useWrite } from '@/session/useWrite';
import { candidateKey } from '../useCandidate';

type Kept = { _id: string; createdByMemberId: string };

interface Options<Item, Value> {
  candidate: CandidateDetail;
  /** Those that the candidate's file holds. */
  itemsOf: (candidate: CandidateDetail) => readonly Item[] | undefined;
  add: (candidateId: string, value: Value) => Promise<unknown>;
  /** Whether the item is what was to be added. */
  isSame: (item: Item, value: Value) => boolean;
  onAdded?: () => void;
}

/** Puts a note or a file to those that managers keep of a candidate, once also after a lost answer. */
export function useAddOnce<Item extends Kept, Value>({
  candidate,
  itemsOf,
  add,
  isSame,
  onAdded,
}: Options<Item, Value>) {
  const { getById } = useCandidatesApi();
  const member = useCurrentMember();
  const idsBefore = useRef<string[]>([]);
  const { _id: candidateId } = candidate;
  return useWrite({
    write: (value: Value): Promise<unknown> => {
      idsBefore.current = itemsOf(candidate)?.map(({ _id }) => _id) ?? [];
      return add(candidateId, value);
    },
    findAnswer: async (value) =>
      itemsOf((await getById(candidateId)).candidate)?.find(
        (item) =>
          item.createdByMemberId === member?._id &&
          !idsBefore.current.includes(item._id) &&
          isSame(item, value),
      ),
    invalidates: [candidateKey(candidateId)],
    onDone: onAdded,
  });
}
