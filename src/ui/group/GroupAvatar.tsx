/*
 * Reads the logo of a group, makes a picture of it and draws one of four things: nothing without a
 * group, an empty box of the same size while the read loads, initials where there is no picture,
 * else the logo in its frame. The hooks stand before the first return because React needs them in
 * the same order on every render.
 */
import { Image, View } from 'react-native';
import { useRead } from '@/http/useRead';
import { groupLogoQuery } from '@/session/company/useCurrentGroupLogo';
import type { Group } from '@/model/organisation/Group';
import { initialsOf } from '@/model/organisation/personNames';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar } from '../people/Avatar';
import { usePicture } from '../people/usePicture';
import { theme } from '../theme';

interface Props {
  group?: Group;
  size: number;
  variant?: 'circle' | 'square';
}

/** A company's logo, or its initial where there is none to be had; its place is kept until then. */
export function GroupAvatar({ group, size, variant = 'circle' }: Props) {
  const { data: uri, isLoading } = useRead(groupLogoQuery(group?._id));
  const logo = usePicture(uri);
  const { language } = useTranslation().i18n;
  if (!group) return null;
  if (isLoading) return <View style={{ width: size, height: size }} />;
  if (!logo) {
    const name = group.getLocalizedName(language);
    return <Avatar size={size} memberInitials={initialsOf({ fName: name })} />;
  }
  // A radius equal to the side is more than the half that a circle needs: 40 against 20 at size
  // 40.
  const frame =
    variant === 'circle'
      ? { borderRadius: size, borderWidth: 2 }
      : { borderRadius: 8, borderWidth: 1 };
  return (
    <Image
      {...logo}
      alt=""
      style={[{ width: size, height: size, borderColor: theme.colors.grey[300] }, frame]}
    />
  );
}
