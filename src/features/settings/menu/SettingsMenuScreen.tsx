import { ScrollView, StyleSheet, View } from 'react-native';
import { useHasDirectory } from '@/features/people/directory/useHasDirectory';
import { useCurrentMember } from '@/model/account/SessionContext';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { VersionFooter } from '@/ui/display/VersionFooter';
import { ProfileActionButton } from '@/ui/layout/ProfileActionButton';
import { RowGroup } from '@/ui/layout/RowGroup';
import { SettingsMenuRow } from '@/ui/layout/SettingsMenuRow';
import { theme } from '@/ui/theme';
import { SettingsGroupHeader } from './SettingsGroupHeader';

const { grey, tintedGrey } = theme.colors;

/** What is not of every day: the company, its people, oneself, the device, help, and the way out. */
export function SettingsMenuScreen({
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.Main>) {
  const { t } = useTranslation();
  const member = useCurrentMember();
  const hasDirectory = useHasDirectory();
  const { logout } = useSessionActions();
  const { run: leave, isRunning } = useWrite({ mayRepeat: true, write: () => logout() });
  const openMembers = () => navigation.push(SettingsRoute.Members);
  return (
    <View style={styles.behind}>
      <ScrollView style={styles.screen} contentContainerStyle={styles.rows}>
        <SettingsGroupHeader />
        {!member?.isEmployee && (
          <RowGroup>
            <SettingsMenuRow
              icon="custom/organizational-structure"
              title={t('settings:organizationalStructure')}
              onPress={openMembers}
            />
            <SettingsMenuRow
              icon="material-community/account-star"
              title={t('settings:role_plural')}
              onPress={() => navigation.push(SettingsRoute.RolesList)}
            />
          </RowGroup>
        )}
        {member?.isEmployee && hasDirectory && (
          <RowGroup>
            <SettingsMenuRow
              icon="material-community/account-multiple"
              title={t('settings:colleagues')}
              onPress={openMembers}
            />
          </RowGroup>
        )}
        {member && (
          <RowGroup>
            <SettingsMenuRow
              icon="material-community/account-circle"
              title={t('settings:editProfile')}
              onPress={() => navigation.push(SettingsRoute.Member, { memberId: member._id })}
            />
          </RowGroup>
        )}
        <RowGroup>
          <SettingsMenuRow
            icon="material-community/cellphone-information"
            title={t('settings:showDeviceInfo')}
            onPress={() => navigation.push(SettingsRoute.DeviceInfo)}
          />
          <SettingsMenuRow
            icon="material-community/bug"
            title={t('settings:contactSupport')}
            onPress={() => navigation.navigate(MainNavigatorRoute.Support)}
          />
        </RowGroup>
        <RowGroup>
          <ProfileActionButton
            title={t('settings:logout')}
            isLoading={isRunning}
            onPress={() => void leave()}
          />
        </RowGroup>
        <RowGroup>
          <VersionFooter />
        </RowGroup>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { flex: 1, backgroundColor: tintedGrey[700] },
  screen: {
    flex: 1,
    borderTopStartRadius: 15,
    borderTopEndRadius: 15,
    backgroundColor: grey[100],
  },
  rows: { paddingBottom: 16 },
});
