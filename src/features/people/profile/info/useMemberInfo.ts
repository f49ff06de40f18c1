import { useRead } from '@/http/useRead';
import type { MemberInfoChanges } from '@/model/organisation/members/endpoints';
import type { MemberInfo } from '@/model/organisation/members/MemberInfo';
import { memberService } from '@/model/organisation/members/memberService';
import { useEditInPlace } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';

/** What is private about a member; the service gives it to those alone who may see it. */
export function useMemberInfo(memberId: string, { enabled = true } = {}) {
  const { data: memberInfo, ...read } = useRead({
    ...memberService.getInfo.query(memberId),
    enabled,
  });
  return { memberInfo, read };
}

/** One field of it, for the member whom the page is about. */
export function useInfoField<Name extends Exclude<keyof MemberInfo, 'birthday'>>(
  record: MemberInfo | undefined,
  name: Name,
  {
    toBody,
    lines,
  }: {
    /** For what the service takes in another form than it gives. */
    toBody?: (changes: Pick<MemberInfo, Name>) => MemberInfoChanges;
    lines?: readonly (keyof NonNullable<MemberInfo[Name]>)[];
  } = {},
) {
  const { _id } = useMemberContext().member;
  return useEditInPlace({
    record,
    queryKey: memberService.getInfo.key(_id),
    name,
    lines,
    load: () => memberService.getInfo(_id),
    update: (changes: Pick<MemberInfo, Name>) =>
      memberService.updateInfo(_id, toBody?.(changes) ?? changes),
  });
}
