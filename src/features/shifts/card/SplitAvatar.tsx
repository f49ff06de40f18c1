import { StyleSheet, View } from 'react-native';
import type { Member } from '@/model/organisation/Member';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, white } = theme.colors;

interface Props {
  size: number;
  leftMember?: Member;
  leftText?: string;
  rightMember?: Member;
  rightText?: string;
}

/** Two people, or a text in place of one, share a circle. */
export function SplitAvatar({ size, leftMember, leftText, rightMember, rightText }: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.ring, circle]}>
      <View style={styles.halves}>
        <Half size={size} member={leftMember} text={leftText} />
        <Half size={size} member={rightMember} text={rightText} />
      </View>
    </View>
  );
}

/** Initials would be cut by the half: they are written smaller than in a circle of their own. */
const Half = ({ size, member, text }: { size: number; member?: Member; text?: string }) => (
  <View style={styles.half}>
    {member?.avatarVersion ? (
      <MemberAvatar member={member} size={size + 6} />
    ) : (
      <Text weight="medium" size={size / 4} allowFontScaling={false}>
        {(text ?? member?.nameInitials ?? '').toUpperCase()}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  ring: { borderWidth: 2, borderColor: grey[500], backgroundColor: white },
  halves: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: white,
    borderRadius: 1000,
  },
  half: {
    flex: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grey[100],
  },
});
