import { StyleSheet, View } from 'react-native';
import type { SimplifiedMember } from '@/model/organisation/Member';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';

/** Who asks for something, above what it is. */
export const MemberHead = ({ member }: { member: SimplifiedMember | undefined }) => (
  <View style={styles.head}>
    <MemberAvatar member={member} size={72} />
    <Text size={18} style={styles.name}>
      {`${member?.fName ?? ''} `}
      <Text size={18} weight="bold">
        {member?.lName}
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8 },
  name: { textAlign: 'center' },
});
