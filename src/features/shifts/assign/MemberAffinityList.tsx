/*
 * Lists the members for a shift below a search bar, a row that selects all and a line of column
 * titles. The search text lives here, while the selection belongs to the owner: it comes in as
 * `selectedMembers` and changes go out through the callbacks. The text and the shift go to
 * `useMemberAffinities`, the ids from its answer go on to `useWeekPreferences`, and
 * `listAffinities` makes headings and members of the same answer. Rule, preferences and type of
 * employment join a member when its row is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { InvitationSortProperty } from '@/model/scheduling/invitation/InvitationRule';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { NoResults } from '@/ui/display/NoResults';
import { LongList } from '@/ui/list/LongList';
import { SearchBar } from '@/ui/SearchBar';
import { SelectAllRow } from '@/ui/selection/SelectAllRow';
import { statusOf } from '@/ui/selection/selectedIds';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { listAffinities } from './listAffinities';
import { MemberAffinityItem } from './MemberAffinityItem';
import { useInvitationRules } from './useInvitationRules';
import { useMemberAffinities } from './useMemberAffinities';
import { useWeekPreferences } from './useWeekPreferences';

interface Props {
  /** Several may be chosen. */
  multiple?: boolean;
  /**
   * Used three times: to ask for the affinities, to find the week of the preferences and to look
   * up the rule.
   */
  shiftOptions: ShiftOptions;
  /**
   * The ids are all that is read, so any objects with an `_id` will do.
   */
  selectedMembers: readonly { _id: string }[];
  /** `warning` is what the list says against it. */
  onSelectMember: (member: Member, warning?: string) => void;
  /**
   * Gets the whole new selection and not a change to it: the listed members, or an empty list to
   * clear it.
   */
  onSelectAllMembers?: (members: Member[]) => void;
}

const { grey, white } = theme.colors;
/**
 * With these two the right-hand column has no title.
 */
const { NAME, CUSTOM } = InvitationSortProperty;

/** Whom a shift could be given to, the best first. Its owner keeps the choice. */
export function MemberAffinityList({
  multiple = true,
  shiftOptions,
  selectedMembers,
  onSelectMember,
  onSelectAllMembers,
}: Props) {
  const { t } = useTranslation();
  const [search, setSearch] = useState('');
  const { affinities, read } = useMemberAffinities(shiftOptions, search, selectedMembers);
  // Empty until there is an answer, which also holds back the preferences: they are not asked for
  // without an id.
  const members = affinities?.map(({ member }) => member) ?? [];
  // One read covers everybody in the list, instead of one for each row.
  const { preferences, isLoadingPreferences } = useWeekPreferences(
    shiftOptions,
    members.map(({ _id }) => _id),
  );
  const { memberTypeOptionsMap, isLoading: isLoadingTypes } = useMemberTypes();
  const { invitationRules } = useInvitationRules();
  // Undefined while the rules are being read or if the id is not among them. The titles by fit,
  // the title of the right-hand column and the phase values are then left out.
  const rule = invitationRules.find(({ _id }) => _id === shiftOptions.invitationRuleId);
  // Serves as part of a translation key too, so a new property needs a text under
  // `invitationSortProperty`.
  const sortProperty = rule?.inviteSortProperty;
  // A set counts a repeated id once and spares each row a walk through the selection.
  const selectedIds = new Set(selectedMembers.map(({ _id }) => _id));
  // Compares numbers, not ids: 3 selected of 3 listed is all, and the next press clears them. This
  // rests on the selected members being in the list, which is why the request names them in
  // `memberIdsToInclude`.
  const hasAll = selectedIds.size === members.length;
  // A row that has `fit` is a heading, any other a member. Under a rule that is not classic the
  // heading stays in the list without its text, so its border still parts the groups. The overlay
  // waits for the affinities, because before them there are no rows to cover.
  return (
    <View style={styles.list}>
      <SearchBar value={search} onChangeText={setSearch} />
      {multiple && members.length > 1 && (
        <SelectAllRow
          label={t('placeholders.selectAllMembers')}
          selectionStatus={statusOf(selectedIds.size, members.length)}
          onSelectAll={() => onSelectAllMembers?.(hasAll ? [] : members)}
        />
      )}
      <View style={styles.head}>
        <Text size={12} weight="medium" color={grey[700]} style={styles.column}>
          {t('fields.employee')}
        </Text>
        {sortProperty && sortProperty !== NAME && sortProperty !== CUSTOM && (
          <Text size={12} weight="medium" color={grey[700]} style={styles.sorting}>
            {t(`invitationSortProperty.${sortProperty}`)}
          </Text>
        )}
      </View>
      <View role={multiple ? undefined : 'radiogroup'} style={styles.list}>
        <LongList
          data={affinities && listAffinities(affinities)}
          read={read}
          search={search}
          keyOf={({ key }) => key}
          typeOf={(row) => ('fit' in row ? 'fit' : 'member')}
          renderRow={(row) =>
            'fit' in row ? (
              <View style={styles.section}>
                {rule?.isClassic && (
                  <Text role="heading" weight="bold" style={styles.title}>
                    {t(`affinityType.${row.fit}`)}
                  </Text>
                )}
              </View>
            ) : (
              <MemberAffinityItem
                memberAffinity={row.affinity}
                memberAvailability={preferences?.[row.key]}
                memberType={memberTypeOptionsMap.get(row.affinity.member.typeId ?? '')?.label}
                invitationRule={rule}
                multiple={multiple}
                selected={selectedIds.has(row.key)}
                onPress={() => onSelectMember(row.affinity.member, row.affinity.warningMessage)}
              />
            )
          }
          empty={<NoResults />}
        />
        {/* With preferences and types rows grow: nobody presses them before. */}
        {affinities && (isLoadingPreferences || isLoadingTypes) && <LoadingOverlay />}
      </View>
    </View>
  );
}

/**
 * `list` is used for the screen and again around the rows, where `flex: 1` gives them the height
 * that is left below the titles.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: white },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: grey[300],
  },
  column: { flexShrink: 1 },
  sorting: { flexShrink: 1, textAlign: 'right' },
  section: { borderBottomWidth: 1, borderColor: grey[300] },
  title: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 10 },
});
