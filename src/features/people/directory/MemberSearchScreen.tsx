import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { sortByText } from '@/model/collections/sortByText';
import type { ScreenProps } from '@/routes/main';
import { type SettingsParams, SettingsRoute } from '@/routes/people';
import { NoResults } from '@/ui/display/NoResults';
import { LoadMore } from '@/ui/list/LoadMore';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { useTypedSearch } from '@/ui/useSearched';
import { MemberListItem } from './MemberListItem';
import { useMembersInfinite } from './useMembersInfinite';

type Place = SettingsParams[SettingsRoute.MemberSearch];

function toFilter(place: Place) {
  if ('teamId' in place) return { forTeamIds: [place.teamId] };
  if ('skillId' in place) return { forSkillIds: [place.skillId] };
  return { forLocationIds: [place.locationId] };
}

/** The people of one team, position or location. */
export default function MemberSearchScreen({
  route,
  navigation,
}: ScreenProps<SettingsParams, SettingsRoute.MemberSearch>) {
  const { language } = useTranslation().i18n;
  const [search, setSearch] = useState('');
  const { members, skills, read, nextPage } = useMembersInfinite({
    searchQuery: useTypedSearch(search),
    byName: true,
    tsl: toFilter(route.params),
  });
  const footer = nextPage && <LoadMore {...nextPage} />;
  return (
    <Screen>
      <SearchBar value={search} onChangeText={setSearch} />
      <LongList
        data={members && sortByText(members, ({ fName }) => fName, language)}
        read={read}
        search={search}
        keyOf={({ _id }) => _id}
        renderRow={(member) => (
          <MemberListItem
            member={member}
            skills={skills}
            onPress={({ _id }) => navigation.push(SettingsRoute.Member, { memberId: _id })}
          />
        )}
        // The first page may be full of people whom the service has found by something else than their names.
        empty={footer ?? <NoResults />}
        footer={footer}
      />
    </Screen>
  );
}
