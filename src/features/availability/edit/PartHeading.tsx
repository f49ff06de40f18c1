import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary } = theme.colors;

interface Props {
  icon: string;
  title: string;
  /** What is asked for below. */
  children: string;
}

/** Says what a part of a form is about. */
export const PartHeading = ({ icon, title, children }: Props) => (
  <View style={styles.heading}>
    <View style={styles.badge}>
      <Icon name={icon} size={24} masked />
    </View>
    <View style={styles.texts}>
      <Text role="heading" weight="bold" size={16}>
        {title}
      </Text>
      <Text color={grey[700]}>{children}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  badge: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: primary[100],
  },
  texts: { flex: 1, gap: 2 },
});
