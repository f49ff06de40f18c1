import { StyleSheet, View } from 'react-native';
import { useSessionActions } from '@/session/useSessionActions';
import { useUserSessionData } from '@/session/useUserSessionData';
import { useWrite } from '@/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { GroupList } from '@/ui/group/GroupList';
import { Heading } from '@/ui/Heading';
import { Screen } from '@/ui/Screen';

/** The two settings that nobody can do without, until the others are built. */
export default function SettingsTab() {
  const { t } = useTranslation();
  const { logout } = useSessionActions();
  const { run: leave, isRunning } = useWrite({ write: () => logout() });
  const { data, ...read } = useUserSessionData();
  return (
    <Screen>
      <View style={styles.header}>
        <Heading size={24}>{t('settings:title')}</Heading>
        <Button variant="outlined" fullWidth={false} loading={isRunning} onPress={leave}>
          {t('shared:actions.logout')}
        </Button>
      </View>
      <GroupList groups={data?.groups} read={read} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
});
