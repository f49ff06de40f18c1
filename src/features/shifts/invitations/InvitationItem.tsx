/*
 * Lays out one person in the invitation lists, whether already invited or not. It does not know
 * which of the two it shows: the caller passes the status as children, the button as action and
 * the menu entries as options. All it decides itself is which facts about the member are there to
 * show and where the action goes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { useLocalization } from '@/model/formatting/useLocalization';
import { Icon } from '@/ui/Icon';
import { MenuButton } from '@/ui/overlay/MenuButton';
import type { ActionSheetOption } from '@/ui/overlay/useActionSheet';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';

const { grey, highlight } = theme.colors;

interface Props {
  member: Member;
  /** What the member works in the week of the shift. */
  hours?: string | false;
  /** How the invitation stands. */
  children?: ReactNode;
  /** Before the button for everything else. */
  action?: ReactNode;
  /** What can be done about it. */
  options: readonly ActionSheetOption[];
}

/** Somebody who is asked to take a shift, or will be. */
export function InvitationItem({ member, hours, children, action, options }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  // Moves the action: with large text it stands below the lines, otherwise between them and the
  // menu. It is drawn in one of the two places, never in both.
  const isLarge = useLargeText();
  // A member without an account gets a warning icon after the name. An empty code is turned into
  // false before it reaches the JSX, because React Native does not take a bare string directly
  // inside a View.
  const { code, fName, lName, hasAccount, hiringDateDateTime } = member;
  return (
    <View style={styles.row}>
      <MemberAvatar member={member} size={48} />
      <View style={styles.lines}>
        <Text>
          {fName} <Text weight="bold">{lName}</Text>
          {!hasAccount && (
            <>
              {' '}
              <Icon inText name="material/warning" size={14} color={highlight.medium} />
            </>
          )}
          {hours && (
            <Text weight="bold" color={grey[700]}>
              {` ${hours}`}
            </Text>
          )}
        </Text>
        {!!code && <Detail>{t('members:detail.id', { id: code })}</Detail>}
        {hiringDateDateTime && (
          <Detail>{t('members:detail.hiredAt', { date: formatDate(hiringDateDateTime) })}</Detail>
        )}
        {children}
        {isLarge && <View style={styles.below}>{action}</View>}
      </View>
      {!isLarge && action}
      <MenuButton options={options} subject={member.fullName} style={styles.more} />
    </View>
  );
}

const Detail = ({ children }: { children: string }) => (
  <Text size={12} color={grey[700]}>
    {children}
  </Text>
);

/**
 * With flex 1 the lines take the width that the avatar, action and menu leave, so long names wrap
 * and the menu keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  lines: { flex: 1, gap: 2 },
  below: { alignItems: 'flex-start', marginStart: -16 },
  /** The dots end where the texts above them do. */
  more: { marginEnd: -16 },
});
