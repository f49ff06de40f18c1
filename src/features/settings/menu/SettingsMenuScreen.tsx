import { ScrollView, StyleSheet, View } from 'react-native';
import { ProfileActionButton } from '@/features/people/fields/ProfileActionButton';
import { ProfileSection } from '@/features/people/fields/ProfileSection';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { MainNavigatorRoute, type ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { VersionFooter } from '@/ui/display/VersionFooter';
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
  const group = useCurrentGroup();
  const { logout } = useSessionActions();
  const { run: leave, isRunning } = useWrite({ write: () => logout() });
  const openMembers = () => navigation.push(SettingsRoute.Members);
  return (
    <View style={styles.behind}>
      <ScrollView style={styles.screen} contentContainerStyle={styles.rows}>
        <SettingsGroupHeader />
        {!member?.isEmployee && (
          <ProfileSection>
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
          </ProfileSection>
        )}
        {member?.isEmployee && group?.hideMemberList === false && (
          <ProfileSection>
            <SettingsMenuRow
              icon="material-community/account-multiple"
              title={t('settings:colleagues')}
              onPress={openMembers}
            />
          </ProfileSection>
        )}
        {member && (
          <ProfileSection>
            <SettingsMenuRow
              icon="material-community/account-circle"
              title={t('settings:editProfile')}
              onPress={() => navigation.push(SettingsRoute.Member, { memberId: member._id })}
            />
          </ProfileSection>
        )}
        <ProfileSection>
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
        </ProfileSection>
        <ProfileSection>
          <ProfileActionButton
            title={t('settings:logout')}
            isLoading={isRunning}
            onPress={() => void leave()}
          />
        </ProfileSection>
        <ProfileSection>
          <VersionFooter />
        </ProfileSection>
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
