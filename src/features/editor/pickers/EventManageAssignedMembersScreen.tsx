import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { MembersPicker } from './MembersPicker';

/** Who works the shift. */
export function EventManageAssignedMembersScreen({
  route: { params },
  navigation,
}: ScreenProps<EventManageParams, EventManageModalRoute.AssignedMembers>) {
  const { multiple, assignationOptions, selectedMembers, onSelectedMembersChange } = params;
  return (
    <MembersPicker
      multiple={multiple}
      shiftOptions={assignationOptions}
      selectedMembers={selectedMembers}
      onConfirm={(members) => {
        onSelectedMembersChange(members);
        navigation.goBack();
      }}
    />
  );
}
