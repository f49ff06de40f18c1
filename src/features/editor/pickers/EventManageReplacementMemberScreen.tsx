import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useMembersSimplified } from '@/model/organisation/members/useMembersSimplified';
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { NoResults } from '@/ui/display/NoResults';
import { SectionedList } from '@/ui/display/SectionedList';
import { Screen } from '@/ui/Screen';
import { SearchBar } from '@/ui/SearchBar';
import { SectionHeaderText } from '@/ui/selection/SectionHeaderText';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useTypedSearch } from '@/ui/useSearched';
import { groupByFirstName } from './groupByFirstName';
import { MemberPickerRow } from './MemberPickerRow';

/** Who is replaced; a press is the choice. */
export function EventManageReplacementMemberScreen({
  route: { params },
}: ScreenProps<EventManageParams, EventManageModalRoute.ReplacementMember>) {
  const { language } = useTranslation().i18n;
  const close = useCloseScreen();
  const [search, setSearch] = useState('');
  const { members, read } = useMembersSimplified(useTypedSearch(search) || undefined);
  return (
    <Screen>
      <SearchBar value={search} onChangeText={setSearch} />
      <SectionedList
        sections={members && groupByFirstName(members, language)}
        read={read}
        renderSectionHeader={(letter) =>
          letter ? <SectionHeaderText>{String(letter)}</SectionHeaderText> : null
        }
        renderItem={(member) => (
          <MemberPickerRow
            member={member}
            onPress={() => {
              params.onSelectedMemberChange(member);
              close();
            }}
          />
        )}
        ListEmptyComponent={<NoResults />}
      />
    </Screen>
  );
}
