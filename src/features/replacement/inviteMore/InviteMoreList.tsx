/*
 * Lays out the search bar and the grouped members for both tabs of the invite screen. It keeps no
 * state: search text, ticks and members come from outside, and typing or pressing is reported
 * back. The search bar stands outside the view that gets veiled, so typing can go on while results
 * are unclear. When nobody is found, a button to the wider list appears if showAll was given.
 */
import { StyleSheet, View } from 'react-native';
import type { NextPage, Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { MemberAffinity } from '@/model/scheduling/invitation/MemberAffinity';
import { Button } from '@/ui/Button';
import { EmptyView } from '@/ui/display/EmptyView';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { Icon } from '@/ui/Icon';
import { InviteMemberItem } from '@/ui/people/InviteMemberItem';
import { SearchBar } from '@/ui/SearchBar';
import { MembersByInitial } from '@/ui/selection/MembersByInitial';
import { theme } from '@/ui/theme';

/**
 * The ticks belong to the screen; a tab passes them through unchanged.
 */
interface Selection {
  selectedIds: readonly string[];
  onPressItem: (memberId: string) => void;
}

export interface InviteMoreTabProps extends Selection {
  event: ScheduleEvent;
}

interface Props extends Selection {
  search: string;
  onSearch: (text: string) => void;
  /**
   * Undefined while nothing is known yet. The veil is then left out, as there are no rows to
   * cover.
   */
  members: readonly Member[] | undefined;
  /**
   * The paging part is optional: the tab with everybody adds it, while the tab with those who fit
   * passes a plain read.
   */
  read: Pick<Read<unknown>, 'error' | 'refresh'> & Partial<NextPage>;
  /** Veils the members until it is clear who is found. */
  isSearching: boolean;
  /** Where they are known, whoever does not fit gets a warning. */
  affinities?: readonly MemberAffinity[];
  /** Where there are others beside those who are listed. */
  showAll?: () => void;
}

/** Members to tick, under the first letters of their last names. */
export function InviteMoreList({
  search,
  onSearch,
  members,
  read,
  isSearching,
  affinities,
  showAll,
  selectedIds,
  onPressItem,
}: Props) {
  const { t } = useTranslation();
  const { memberTypeOptionsMap } = useMemberTypes();
  // Built once per render, so that a row need not search through the whole array of ids.
  const selected = new Set(selectedIds);
  // Without affinities the map is empty and rows get no warning flag. An empty array differs from
  // undefined here: it still turns the flag on, though no row finds an affinity.
  const affinityOf = new Map(affinities?.map((affinity) => [affinity.member._id, affinity]));
  return (
    <>
      <SearchBar value={search} onChangeText={onSearch} />
      <View style={styles.list}>
        <MembersByInitial
          members={members}
          read={read}
          search={search}
          renderItem={(member) => (
            <InviteMemberItem
              member={member}
              memberType={memberTypeOptionsMap.get(member.typeId ?? '')?.label}
              affinity={affinityOf.get(member._id)}
              showAffinityWarning={!!affinities}
              isSelected={selected.has(member._id)}
              onPressItem={onPressItem}
            />
          )}
          ListEmptyComponent={
            <EmptyView
              icon={
                <Icon
                  name="material-community/account-multiple"
                  size={85}
                  color={theme.colors.grey[500]}
                />
              }
              text={t('event:detail.invite_available_empty')}
              actionComponent={
                showAll && (
                  <Button variant="outlined" fullWidth={false} onPress={showAll}>
                    {t('event:detail.actions.showAll')}
                  </Button>
                )
              }
            />
          }
        />
        {members && isSearching && <LoadingOverlay />}
      </View>
    </>
  );
}

/**
 * Takes the height left under the search bar and bounds the area that holds the list and its veil.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
