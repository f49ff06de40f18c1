import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { keepTogether } from '@/model/formatting/keepTogether';
import type { Member } from '@/model/organisation/Member';
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { Choice } from '../controls/Choice';
import { AlertBanner } from '../display/AlertBanner';
import { Text } from '../Text';
import { theme } from '../theme';
import { MemberAvatar } from './MemberAvatar';

const { grey } = theme.colors;

interface Props {
  member: Member;
  /** The name of the member's category of employment. */
  memberType?: string;
  isSelected: boolean;
  /** How well the member fits a shift. */
  affinity?: MemberAffinity;
  /** Warns of a member who does not fit it, or of whom nothing is known. */
  showAffinityWarning?: boolean;
  onPressItem: (memberId: string) => void;
}

/** A member to tick in a list of people. */
export function InviteMemberItem({
  member,
  memberType,
  isSelected,
  affinity,
  showAffinityWarning = false,
  onPressItem,
}: Props) {
  const { t } = useTranslation();
  const { _id, fName, lName, code, isAdmin, isManager } = member;
  const about = [code && `ID: ${keepTogether(code)}`, memberType].filter(Boolean).join(' - ');
  return (
    <Choice
      kind="checkbox"
      status={isSelected ? 'checked' : 'unchecked'}
      onPress={() => onPressItem(_id)}
      style={styles.row}
    >
      <MemberAvatar member={member} size={40} />
      <View style={styles.lines}>
        <Text>
          {fName} <Text weight="bold">{lName}</Text>
        </Text>
        {(isAdmin || isManager) && (
          <Text size={12} color={grey[700]}>
            {t(isAdmin ? 'filters:admin' : 'filters:manager')}
          </Text>
        )}
        {!!about && (
          <Text size={12} color={grey[700]}>
            {about}
          </Text>
        )}
        {showAffinityWarning && !affinity?.fitsAll && (
          <AlertBanner style={styles.warning}>
            <Text size={12}>{t('filters:affinityWarning')}</Text>
          </AlertBanner>
        )}
      </View>
    </Choice>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 8,
    paddingVertical: 8,
    paddingEnd: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  lines: { flex: 1, gap: 2 },
  warning: { marginTop: 4, paddingVertical: 8 },
});
