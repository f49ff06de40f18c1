import { StyleSheet } from 'react-native';
import { keepTogether } from '@/model/formatting/keepTogether';
import type { Member } from '@/model/organisation/Member';
import { Icon } from '@/ui/Icon';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  member: Member;
  onPress: () => void;
}

const { grey, highlight } = theme.colors;

export const MemberPickerRow = ({ member, onPress }: Props) => (
  <PressableRow onPress={onPress} style={styles.row}>
    <MemberAvatar member={member} size={40} />
    <Text style={styles.name}>
      {member.fullName}
      {!!member.code && (
        <Text size={12} weight="medium" color={grey[700]}>
          {` - ${keepTogether(member.code)}`}
        </Text>
      )}
      {!member.accountId && (
        <>
          {' '}
          <Icon inText name="material-community/alert" size={14} color={highlight.medium} />
        </>
      )}
    </Text>
  </PressableRow>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
  },
  name: { flexShrink: 1 },
});
