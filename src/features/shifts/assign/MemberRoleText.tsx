/*
 * Writes one translated role for a member in the style that the caller passes, or renders nothing
 * if no flag is set.
 */
import type { ComponentProps } from 'react';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { Text } from '@/ui/Text';

interface Props extends Pick<ComponentProps<typeof Text>, 'style'> {
  member: Member;
}

/**
 * The first flag that is set decides, from the top down: an admin who is also a manager reads as
 * administrator.
 */
function roleOf({ isAdmin, isSupervisor, isManager }: Member): TextKey | undefined {
  if (isAdmin) return 'roles.administrator';
  if (isSupervisor) return 'roles.supervisor';
  return isManager ? 'roles.manager' : undefined;
}

/** The highest role of a member; nothing for an employee. */
export function MemberRoleText({ member, style }: Props) {
  const { t } = useTranslation();
  const role = roleOf(member);
  return role ? <Text style={style}>{t(role)}</Text> : null;
}
