import { useQuery } from '@tanstack/react-query';
import type { StyleProp, ViewStyle } from 'react-native';
import { memberService } from '@/model/organisation/members/memberService';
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
  const { _id = '', avatarVersion = '', fName = '', lName = '' } = member ?? {};
  const { data: ownURL } = useQuery({
    queryKey: ['avatar-url', _id, avatarVersion],
    // A list that is scrolled fast leaves most of its pictures behind before their addresses come.
    queryFn: ({ signal }) => memberService.getAvatarUrl(_id, avatarVersion, signal),
    enabled: !!avatarVersion,
    staleTime: Infinity,
    retry: false,
  });

  if (!member) return null;
  if (avatarVersion) return <Avatar size={size} style={style} sourceURL={ownURL ?? avatarURL} />;
  const initials = fName.charAt(0) + lName.charAt(0);
  return <Avatar size={size} style={style} memberInitials={initials} />;
}
