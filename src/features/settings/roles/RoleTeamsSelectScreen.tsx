import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { Screen } from '@/ui/Screen';
import { givenRoles } from './givenRoles';
import { RoleTeamsForm } from './RoleTeamsForm';

/** In which teams somebody gets a role. */
export default function RoleTeamsSelectScreen({
  route: {
    params: { member, type },
  },
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.RolesSelect>) {
  const { t } = useTranslation();
  return (
    <Screen>
      <NavigationOptions navigationOptions={{ title: t(givenRoles[type].name) }} />
      <RoleTeamsForm
        {...{ type, member }}
        onDone={() => navigation.popTo(SettingsRoute.RolesList)}
      />
    </Screen>
  );
}
