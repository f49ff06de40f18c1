import type { ReactNode } from 'react';
import { LeaveRequestIcon } from '@/features/leave/LeaveRequestIcon';
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import { useNameOf } from '@/model/organisation/useNameOf';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useLeaveRequestTypes } from '@/model/scheduling/leave/useLeaveRequestTypes';
import { SectionedList } from '@/ui/list/SectionedList';
import { SectionHeaderText } from '@/ui/selection/SectionHeaderText';
import { toggleId } from '@/ui/selection/selectedIds';
import { theme } from '@/ui/theme';
import { useFilterContext } from './FilterContext';
import { FilterRow } from './FilterRow';

const TAG = 'material-community/tag';

type Row = { name: string; icon: ReactNode; isSelected: boolean; toggle: () => void };

/** Kinds of shifts, of leave and of employment. */
export function TypesFilterTab() {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { state, dispatch } = useFilterContext();
  const { selectedQueryConditions, selectedLeaveRequestTypeIds, selectedMemberTypeIds } = state;
  const select = (payload: Partial<typeof state>) => dispatch({ type: 'SELECT', payload });
  const conditions = useRead({
    ...eventsService.getQueryConditions.query(),
    ...seldomChanges,
  });
  const ofLeave = useLeaveRequestTypes(useCurrentMember()?._id);
  const ofMembers = useMemberTypes();
  const reads = [conditions, ofLeave, ofMembers];
  // Rows that came later would push the others away from under the thumb; one kind that fails keeps none back.
  const isReady = reads.some(({ data }) => data) && !reads.some(({ isLoading }) => isLoading);

  const sections: { header: string; data: Row[] }[] = [
    {
      header: t('filters:queryConditions'),
      data: (conditions.data ?? []).map((type) => ({
        name: nameOf(type),
        icon: TAG,
        isSelected: selectedQueryConditions.includes(type.conditionCode),
        toggle: () =>
          select({
            selectedQueryConditions: toggleId(selectedQueryConditions, type.conditionCode),
          }),
      })),
    },
    {
      header: t('filters:leaveRequestTypes'),
      data: ofLeave.leaveRequestTypes.map((type) => ({
        name: nameOf(type),
        icon: <LeaveRequestIcon type={type} size={24} iconColor={theme.colors.grey[300]} />,
        isSelected: selectedLeaveRequestTypeIds.includes(type._id),
        toggle: () =>
          select({
            selectedLeaveRequestTypeIds: toggleId(selectedLeaveRequestTypeIds, type._id),
          }),
      })),
    },
    {
      header: t('filters:memberTypes'),
      data: (ofMembers.memberTypes ?? []).map((type) => ({
        name: nameOf(type),
        icon: TAG,
        isSelected: selectedMemberTypeIds.includes(type._id),
        toggle: () => select({ selectedMemberTypeIds: toggleId(selectedMemberTypeIds, type._id) }),
      })),
    },
  ];
  return (
    <SectionedList
      sections={isReady ? sections : undefined}
      read={reads.find(({ data, error }) => !data && error)}
      renderSectionHeader={(header) => <SectionHeaderText>{String(header)}</SectionHeaderText>}
      renderItem={({ name, icon, isSelected, toggle }) => (
        <FilterRow status={isSelected ? 'checked' : 'unchecked'} icon={icon} onPress={toggle}>
          {name}
        </FilterRow>
      )}
    />
  );
}
