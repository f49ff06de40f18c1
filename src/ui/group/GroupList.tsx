import { type ReactElement, useState } from 'react';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSessionContext } from '@/model/account/SessionContext';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/session/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import type { Group } from '@/model/organisation/Group';
import { NoResults } from '../display/NoResults';
import { pressedRow } from '../pressedRow';
import { SearchBar } from '../SearchBar';
import { Text } from '../Text';
import { theme } from '../theme';
import { GroupAvatar } from './GroupAvatar';
import { searchGroups } from './searchGroups';

interface Props {
  header?: ReactElement;
  /** Those of the last sign-in, unless given. */
  groups?: Group[];
}

/** The person's companies; a press opens one. */
export function GroupList({ header, groups: given }: Props) {
  const { i18n } = useTranslation();
  const { currentUserSessionData } = useSessionContext();
  const { switchGroup } = useSessionActions();
  const [search, setSearch] = useState('');
  const [opening, setOpening] = useState<Group>();
  const { run: open, isRunning } = useWrite({
    write: (group: Group) => {
      setOpening(group);
      return switchGroup(group);
    },
  });
  const groups = searchGroups(given ?? currentUserSessionData?.groups ?? [], search, i18n.language);

  const renderItem = ({ item }: { item: Group }) => (
    <Pressable
      role="button"
      disabled={isRunning}
      onPress={() => open(item)}
      android_ripple={{ color: theme.colors.grey[200] }}
      style={({ pressed }) => [styles.row, pressed && pressedRow]}
    >
      <View style={styles.logo}>
        {isRunning && item._id === opening?._id ? (
          <ActivityIndicator size={40} color={theme.colors.primary[400]} />
        ) : (
          <GroupAvatar group={item} size={40} />
        )}
      </View>
      <Text weight="medium" size={16} style={styles.name}>
        {item.getLocalizedName(i18n.language, item.preferredLocales ?? [])}
      </Text>
    </Pressable>
  );
  return (
    <FlatList
      data={groups}
      keyExtractor={(group) => group._id}
      renderItem={renderItem}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={
        <>
          {header}
          <SearchBar value={search} onChangeText={setSearch} />
        </>
      }
      ListEmptyComponent={search ? NoResults : null}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
    />
  );
}

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 64, padding: 12 },
  logo: { width: 40, height: 40 },
  name: { flex: 1 },
  divider: { height: 1, backgroundColor: theme.colors.grey[200] },
});
