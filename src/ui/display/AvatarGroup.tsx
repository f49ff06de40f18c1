import { Children, cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';

type Avatar = ReactElement<{ size?: number }>;

interface Props {
  children: Avatar | Avatar[];
  /** How many are drawn before the rest is counted. */
  max?: number;
  size?: number;
}

/** Avatars that overlap, then how many more there are. */
export function AvatarGroup({ children, max = 2, size = 18 }: Props) {
  const avatars = Children.toArray(children) as Avatar[];
  const more = avatars.length - max;
  return (
    <View style={styles.row}>
      {avatars.slice(0, max).map((avatar, index) => (
        <View key={avatar.key} style={index > 0 && { marginLeft: -size / 4 }}>
          {cloneElement(avatar, { size })}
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
