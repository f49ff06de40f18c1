import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { useRead } from '@/http/useRead';
import { groupLogoQuery } from '@/session/company/useCurrentGroupLogo';
import type { Group } from '@/model/organisation/Group';
import { theme } from '../theme';

interface Props {
  group?: Group;
  size: number;
  variant?: 'circle' | 'square';
  style?: StyleProp<ImageStyle>;
}

/** A company's logo; nothing until there is one. */
export function GroupAvatar({ group, size, variant = 'circle', style }: Props) {
  const { data: uri } = useRead(groupLogoQuery(group?._id));
  if (!group || !uri) return null;
  const frame =
    variant === 'circle'
      ? { borderRadius: size, borderWidth: 2 }
      : { borderRadius: 8, borderWidth: 1 };
  return (
    <Image
      source={{ uri }}
      alt=""
      style={[{ width: size, height: size, borderColor: theme.colors.grey[300] }, frame, style]}
    />
  );
}
