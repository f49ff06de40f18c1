/*
 * Shows the open company's logo and name with a button to log out. MainNavigator reads the group
 * and member from the session and turns them into a key; ConnectedScreen holds the hooks and the
 * layout, so its state lives exactly as long as that key.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCurrentGroup, useCurrentMember } from '@/core/session/SessionContext';
import { useSessionActions } from '@/core/session/useSessionActions';
import { useSessionInitialization } from '@/core/session/useSessionInitialization';
import { useWrite } from '@/core/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

/**
 * useSessionInitialization is called here and not in MainNavigator, so that it starts afresh
 * whenever the key changes.
 */
function ConnectedScreen() {
  useSessionInitialization();
  const { t, i18n } = useTranslation();
  const { logout } = useSessionActions();
  // Logging out goes through useWrite, whose isRunning drives the button's loading state.
  const { run: leave, isRunning } = useWrite({ write: () => logout() });
  const group = useCurrentGroup();
  return (
    <SafeAreaView style={styles.screen}>
      <GroupAvatar group={group} size={80} />
      <Text role="heading" font="poppins" weight="bold" size={24} style={styles.name}>
        {group?.getLocalizedName(i18n.language, group.preferredLocales ?? [])}
      </Text>
      <Button variant="outlined" fullWidth={false} loading={isRunning} onPress={leave}>
        {t('shared:actions.logout')}
      </Button>
    </SafeAreaView>
  );
}

/** Everything of the open company stands under a key of its own, so nothing of the last one stays. */
export default function MainNavigator() {
  const group = useCurrentGroup();
  const member = useCurrentMember();
  // Either id changing makes a new key, such as "g1 m1" becoming "g1 m2", and React then unmounts
  // the old screen with its state and effects. A missing group or member reads as "undefined" in
  // the key and does not fail.
  return <ConnectedScreen key={`${group?._id} ${member?._id}`} />;
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: theme.colors.white,
  },
  name: { textAlign: 'center' },
});
