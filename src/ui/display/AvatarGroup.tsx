import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { MemberAvatar } from '../people/MemberAvatar';
import { Text } from '../Text';
import { theme } from '../theme';

type Shown = NonNullable<ComponentProps<typeof MemberAvatar>['member']>;

interface Props {
  members: readonly Shown[];
  /** How many are drawn before the rest is counted. */
  max?: number;
  size?: number;
}

/** Pictures of people that overlap, then how many more there are. */
export function AvatarGroup({ members, max = 2, size = 18 }: Props) {
  const more = members.length - max;
  return (
    <View style={styles.row}>
      {members.slice(0, max).map((member, index) => (
        <View key={member._id} style={index > 0 && { marginLeft: -size / 4 }}>
          <MemberAvatar member={member} size={size} />
        </View>
      ))}
      {more > 0 && (
        <View
          style={[
            styles.counter,
            { minWidth: size, height: size, borderRadius: size / 2, marginLeft: -size / 2 },
          ]}
        >
          <Text size={size / 2} style={styles.count}>
            +{more}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  counter: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.colors.grey[300],
    backgroundColor: theme.colors.white,
  },
  count: { paddingHorizontal: 1 },
});
