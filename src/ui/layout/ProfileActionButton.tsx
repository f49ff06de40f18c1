/*
 * Puts a text button on a white strip. The caller owns the work: it runs in `onPress`, and
 * `isLoading` has to be set and cleared from outside. `destructive` changes the colour only; it
 * asks for no confirmation.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../Button';
import { theme } from '../theme';

interface Props {
  title: string;
  isLoading?: boolean;
  destructive?: boolean;
  onPress: () => void;
}

/** Something to do, among the rows of a profile. */
export const ProfileActionButton = ({
  title,
  isLoading = false,
  destructive = false,
  onPress,
}: Props) => (
  <View style={styles.strip}>
    <Button
      variant="text"
      color={destructive ? 'danger' : 'primary'}
      loading={isLoading}
      onPress={onPress}
    >
      {title}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  strip: { padding: 4, backgroundColor: theme.colors.white },
});
