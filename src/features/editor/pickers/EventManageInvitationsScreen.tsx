import type { InvitedMembersParams } from '@/routes/shiftEditor';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { MembersPicker } from './MembersPicker';

/** Of any stack whose screens choose who is asked to work a shift. */
interface Props {
  route: { params: InvitedMembersParams };
}

/** Whom the shift is offered to. */
export function EventManageInvitationsScreen({ route: { params } }: Props) {
  const close = useCloseScreen();
  const { invitationOptions, selectedMembers, onSelectedMembersChange } = params;
  return (
    <MembersPicker
      shiftOptions={invitationOptions}
      selectedMembers={selectedMembers}
      onConfirm={(members) => {
        onSelectedMembersChange(members);
        close();
      }}
    />
  );
}
