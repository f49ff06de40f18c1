import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { MembersPicker } from './MembersPicker';

/** Whom the shift is offered to. */
export function EventManageInvitationsScreen({
  route: { params },
}: ScreenProps<EventManageParams, EventManageModalRoute.Invitations>) {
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
