import { useQuery } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';
import { keyOf } from '@/http/reading';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { memberService } from '@/model/organisation/members/memberService';
import { initialsOf } from '@/model/organisation/personNames';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { untilRowsStay } from '../list/scrollSpeed';
import { Avatar } from './Avatar';

interface Props {
  member?: { _id: string; avatarVersion?: string; fName?: string | null; lName?: string | null };
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A member's picture, or the initials while there is none to be had. */
export function MemberAvatar({ member, ...look }: Props) {
  if (!member) return null;
  const { _id, avatarVersion } = member;
  const memberInitials = initialsOf(member);
  if (!avatarVersion) return <Avatar {...look} memberInitials={memberInitials} />;
  return <Picture {...look} {...{ _id, avatarVersion, memberInitials }} />;
}

function Picture({
  _id,
  avatarVersion,
  ...look
}: Omit<Props, 'member'> & { _id: string; avatarVersion: string; memberInitials: string }) {
  const { data: sourceURL } = useQuery({
    queryKey: keyOf(memberEndpoints.getAvatarUrl, _id, avatarVersion),
    async queryFn({ signal }) {
      await untilRowsStay();
      // The signals of phones know no `throwIfAborted`.
      if (signal.aborted) throw new Error('Nobody looks any more');
      return memberService.getAvatarUrl(_id, avatarVersion, signal);
    },
    // Services sign such addresses for some time only.
    staleTime: 30 * NUMBER_OF_MILLISECONDS_PER_MINUTE,
    retry: false,
  });
  return <Avatar {...look} sourceURL={sourceURL} />;
}
