import type { AssignedMembersParams } from '@/routes/shiftEditor';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { MembersPicker } from './MembersPicker';

/** Of any stack whose screens choose who works a shift. */
interface Props {
  route: { params: AssignedMembersParams };
}

/** Who works the shift. */
export function EventManageAssignedMembersScreen({ route: { params } }: Props) {
  const close = useCloseScreen();
  return (
    <MembersPicker
      multiple={params.multiple}
      shiftOptions={params.assignationOptions}
      selectedMembers={params.selectedMembers}
      onConfirm={(members) => {
        params.onSelectedMembersChange(members);
        close();
      }}
    />
  );
}
