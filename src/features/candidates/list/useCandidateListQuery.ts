import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { staysFresh } from '@/http/queryClient';
import { joinPages, listFound, useReadPages } from '@/http/useRead';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { candidatesRelationsMapper } from '@/model/scheduling/candidate/candidatesRelationsMapper';
import { candidatesKey } from '../useCandidate';

const CANDIDATE_PAGE_SIZE = 25;

/** The candidates whose names hold the search, page by page; ignored ones only when they are asked for. */
export function useCandidateListQuery(search: string) {
  const { get } = useCandidatesApi();
  const [excludeIgnored, setExcludeIgnored] = useState(true);
  const query = useReadPages({
    queryKey: [...candidatesKey, search, excludeIgnored],
    queryFn: async ({ pageParam: page }) => {
      const skip = CANDIDATE_PAGE_SIZE * page;
      const { candidates, included, total } = await get({
        skip,
        take: CANDIDATE_PAGE_SIZE,
        q: search,
        includeRelationships: true,
        excludeIgnored,
      });
      return {
        data: candidatesRelationsMapper.mapCandidatesDetailsWithRelations(candidates, included),
        nextPage: skip + CANDIDATE_PAGE_SIZE < total ? page + 1 : undefined,
      };
    },
    initialPageParam: 0,
    getNextPageParam: ({ nextPage }) => nextPage,
    placeholderData: keepPreviousData,
    whileFocused: true,
    ...staysFresh,
  });
  // Until a search has its answer, those that the last one found are searched.
  const searched = makeSearchable(search);
  const found = joinPages(query.data?.map(({ data }) => data))?.filter(({ name }) =>
    makeSearchable(name).includes(searched),
  );
  return {
    query,
    candidates: listFound(found, query),
    canLoadMore: query.answeredAt > 0 && query.data?.at(-1)?.nextPage !== undefined,
    excludeIgnored,
    handleExcludeIgnoreChange: () => setExcludeIgnored(!excludeIgnored),
  };
}
