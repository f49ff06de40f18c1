import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { TabPages } from '@/ui/layout/TabPages';
import { Screen } from '@/ui/Screen';
import { AllMembersTab } from './AllMembersTab';
import { LocationsTab, PositionsTab, TeamsTab } from './PlaceTabs';

/** The company's people: all of them, or those of one team, position or location. */
export default function MembersDirectoryTabs({
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.Members>) {
  const { t } = useTranslation();
  const [shown, setShown] = useState('All');
  const search = (place: SettingsParams[SettingsRoute.MemberSearch]) =>
    navigation.push(SettingsRoute.MemberSearch, place);
  return (
    <Screen>
      <TabPages
        onOpen={setShown}
        tabs={[
          {
            name: 'All',
            title: t('all'),
            content: (
              <AllMembersTab
                isShown={shown === 'All'}
                onPress={({ _id }) => navigation.push(SettingsRoute.Member, { memberId: _id })}
              />
            ),
          },
          {
            name: 'Teams',
            title: t('tsl.team_plural'),
            content: <TeamsTab onPress={({ _id }) => search({ teamId: _id })} />,
          },
          {
            name: 'Positions',
            title: t('tsl.skill_plural'),
            content: <PositionsTab onPress={({ _id }) => search({ skillId: _id })} />,
          },
          {
            name: 'Locations',
            title: t('tsl.location_plural'),
            content: <LocationsTab onPress={({ _id }) => search({ locationId: _id })} />,
          },
        ]}
      />
    </Screen>
  );
}
