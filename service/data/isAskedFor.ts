import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';

/** Whether the filters of a list leave in what is about a member, such as a leave. */
export const isAskedFor = (
  { _id, teamIds, typeId = '' }: Json<Member>,
  { forMemberIds, forTeamIds, memberTypeIds }: FilterPayload,
): boolean =>
  (!forMemberIds?.length || forMemberIds.includes(_id)) &&
  (!forTeamIds?.length || forTeamIds.some((id) => teamIds?.includes(id))) &&
  (!memberTypeIds?.length || memberTypeIds.includes(typeId));
