import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSessionContext } from '@/model/account/SessionContext';
import { useTranslation } from '@/i18n/useTranslation';
import { GroupList } from '@/ui/group/GroupList';
import { theme } from '@/ui/theme';
import { LeavableStep } from './LeavableStep';
import { SignInHeading } from './SignInHeading';

/** For a person of several companies, after signing in. */
export default function GroupSelectionScreen() {
  return <LeavableStep name="GroupSelection" component={GroupSelection} />;
}

function GroupSelection() {
  const { t } = useTranslation();
  const { currentUserSessionData } = useSessionContext();
  const header = (
    <View style={styles.header}>
      <SignInHeading
        icon="material-community/storefront-outline"
        title={t('login:selectGroup.title')}
        subtitle={t('login:selectGroup.subtitle')}
      />
    </View>
  );
  return (
    <SafeAreaView style={styles.screen}>
      <GroupList header={header} groups={currentUserSessionData?.groups} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  header: { padding: 24 },
});
