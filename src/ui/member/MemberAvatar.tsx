import { useQuery } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';
import { httpClient } from '@/core/http/httpClients';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { useGroupId } from '@/model/organisation/useGroupId';
import { Avatar } from './Avatar';

interface Props {
  member?: { _id: string; avatarVersion?: string; fName?: string; lName?: string };
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Shown until the member's own picture has an address. */
  avatarURL?: string;
}

/** A member's picture, or the initials of whoever has none. */
export function MemberAvatar({ member, size, style, avatarURL }: Props) {
  const groupId = useGroupId();
  const memberId = member?._id ?? '';
  const avatarVersion = member?.avatarVersion ?? '';
  const { data: ownURL } = useQuery({
    queryKey: ['avatar-url', memberId, avatarVersion],
    queryFn: () =>
      httpClient.send(memberEndpoints.getAvatarUrl, {
        params: { groupId, memberId },
        query: { avatarVersion },
      }),
    enabled: !!avatarVersion,
  });

  if (!member) return null;
  if (avatarVersion) return <Avatar size={size} style={style} sourceURL={ownURL ?? avatarURL} />;
  const { fName = '', lName = '' } = member;
  const initials = fName.charAt(0) + lName.charAt(0);
  return <Avatar size={size} style={style} memberInitials={initials} />;
}
