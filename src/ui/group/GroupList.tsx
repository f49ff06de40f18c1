/*
 * Lists the companies that match the search text, under the caller's header and a search bar. A
 * press starts a write that notes the chosen company and switches to it. While it runs, every row
 * is disabled, and the chosen one shows a spinner in place of its avatar.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import type { Group } from '@/model/organisation/Group';
import { NoResults } from '../display/NoResults';
import { LongList, type LongListProps } from '../list/LongList';
import { PressableRow } from '../PressableRow';
import { SearchBar } from '../SearchBar';
import { Text } from '../Text';
import { theme } from '../theme';
import { GroupAvatar } from './GroupAvatar';
import { searchGroups } from './searchGroups';

interface Props extends Pick<LongListProps<Group>, 'header' | 'read'> {
  /** Absent until they are known: a few of them would look like all. */
  groups: Group[] | undefined;
}

/** The person's companies; a press opens one. */
export function GroupList({ header, groups, read }: Props) {
  const { i18n } = useTranslation();
  const { switchGroup } = useSessionActions();
  const [search, setSearch] = useState('');
  // Stays set after the write has ended, so a row must ask for isRunning too before it shows the
  // spinner.
  const [opening, setOpening] = useState<Group>();
  const { run: open, isRunning } = useWrite({
    mayRepeat: true,
    // Notes the company before the switch begins, so that the spinner can appear in its row while
    // the switch is under way.
    write: (group: Group) => {
      setOpening(group);
      return switchGroup(group);
    },
  });

  // Spinner and avatar are both 40 wide, as is the box around them, so the name does not move when
  // one replaces the other.
  const renderRow = (group: Group) => (
    <PressableRow disabled={isRunning} onPress={() => open(group)} style={styles.row}>
      <View style={styles.logo}>
        {isRunning && group._id === opening?._id ? (
          <ActivityIndicator size={40} color={theme.colors.primary[400]} />
        ) : (
          <GroupAvatar group={group} size={40} />
        )}
      </View>
      <Text weight="medium" size={16} style={styles.name}>
        {group.getLocalizedName(i18n.language)}
      </Text>
    </PressableRow>
  );
  // Unknown companies reach the list as undefined, while a search without a match gives an empty
  // array. NoResults is passed only when there is a search text, as an empty list without one has
  // nothing to do with searching.
  return (
    <LongList
      data={groups && searchGroups(groups, search, i18n.language)}
      read={read}
      keyOf={({ _id }) => _id}
      renderRow={renderRow}
      header={
        <>
          {header}
          <SearchBar value={search} onChangeText={setSearch} />
        </>
      }
      empty={search ? <NoResults /> : undefined}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    padding: 12,
    borderBottomWidth: 1,
    borderColor: theme.colors.grey[200],
  },
  logo: { width: 40, height: 40 },
  name: { flex: 1 },
});
