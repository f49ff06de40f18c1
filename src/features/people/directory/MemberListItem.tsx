import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import type { Skill } from '@/model/organisation/Skill';
import { useNameOf } from '@/model/organisation/useNameOf';
import { Icon } from '@/ui/Icon';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  member: Member;
  /** Among them are the positions of the member. */
  skills: readonly Skill[];
  onPress: (member: Member) => void;
}

const { grey, highlight, white } = theme.colors;

/** A person of the company, with the positions held there. */
export function MemberListItem({ member, skills, onPress }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const viewer = useCurrentMember();
  const positions = skills.filter(({ _id }) => member.skillIds?.includes(_id)).map(nameOf);
  const isMissed = !member.accountId && (viewer?.isAdmin || viewer?.isManager);
  return (
    <PressableRow onPress={() => onPress(member)} style={styles.row}>
      <MemberAvatar member={member} size={40} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text size={16} style={styles.name}>
            {member.fName} <Text weight="medium">{member.lName}</Text>
          </Text>
          {isMissed && (
            <View role="img" aria-label={t('settings:notJoined')}>
              <Icon inText name="material-community/alert" size={14} color={highlight.medium} />
            </View>
          )}
        </View>
        {positions.length > 0 && (
          <Text size={13} color={grey[700]} numberOfLines={1}>
            {positions.join(', ')}
          </Text>
        )}
      </View>
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
  lines: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
