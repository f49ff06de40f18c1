/*
 * Reads the types once and derives two views from the same answer: options labelled through
 * `useNameOf`, and a map that finds an option by its id.
 */
import { seldomChanges } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { useNameOf } from '../useNameOf';
import { memberEndpoints } from './endpoints';
import { useMembersApi } from './MembersApi';

/** The company's categories of employment, and as what people choose from. */
export function useMemberTypes() {
  const api = useMembersApi();
  const nameOf = useNameOf();
  const read = useRead({
    queryKey: keyOf(memberEndpoints.getTypes),
    queryFn: () => api.getTypes(),
    ...seldomChanges,
  });
  // Undefined until the answer is there, as are the options; the map is then empty, so it can be
  // asked at once.
  const memberTypes = read.data?.memberTypes;
  const memberTypeOptions = memberTypes?.map((type) => ({ value: type._id, label: nameOf(type) }));
  return {
    ...read,
    memberTypes,
    memberTypeOptions,
    memberTypeOptionsMap: new Map(memberTypeOptions?.map((option) => [option.value, option])),
  };
}
