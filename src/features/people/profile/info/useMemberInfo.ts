import { useRead } from '@/http/useRead';
import type { MemberInfoChanges } from '@/model/organisation/members/endpoints';
import { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { memberService } from '@/model/organisation/members/memberService';
import { useEditInPlace } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';

const keyOf = (memberId: string) => ['memberInfo', memberId];

/** Of somebody new the service may have nothing at all. */
const load = async (memberId: string) =>
  (await memberService.getInfo(memberId)) || new MemberInfo();

/** What is private about a member; the service gives it to those alone who may see it. */
export function useMemberInfo(memberId: string, { enabled = true } = {}) {
  const { data: memberInfo, ...read } = useRead({
    queryKey: keyOf(memberId),
    queryFn: () => load(memberId),
    enabled,
  });
  return { memberInfo, read };
}

/** One field of it, for the member whom the page is about. */
export function useInfoField<Name extends Exclude<keyof MemberInfo, 'birthday'>>(
  record: MemberInfo | undefined,
  name: Name,
  /** For what the service takes in another form than it gives. */
  toBody?: (changes: Pick<MemberInfo, Name>) => MemberInfoChanges,
) {
  const { _id } = useMemberContext().member;
  return useEditInPlace({
    record,
    queryKey: keyOf(_id),
    name,
    load: () => load(_id),
    update: (changes: Pick<MemberInfo, Name>) =>
      memberService.updateInfo(_id, toBody?.(changes) ?? changes),
  });
}
