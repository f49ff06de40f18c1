import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { GroupList } from '@/ui/group/GroupList';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/** For a person of several companies, after signing in. */
export default function GroupSelectionScreen() {
  const { t } = useTranslation();
  const header = (
    <View style={styles.header}>
      <Icon
        name="material-community/storefront-outline"
        size={60}
        color={theme.colors.secondary[400]}
      />
      <Text role="heading" font="poppins" weight="bold" size={24} style={styles.centred}>
        {t('login:selectGroup.title')}
      </Text>
      <Text size={16} color={theme.colors.grey[700]} style={styles.centred}>
        {t('login:selectGroup.subtitle')}
      </Text>
    </View>
  );
  return (
    <SafeAreaView style={styles.screen}>
      <GroupList header={header} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  header: { alignItems: 'center', gap: 12, padding: 24 },
  centred: { textAlign: 'center' },
});
