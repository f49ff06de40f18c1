import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { MembersPicker } from './MembersPicker';

/** Whom the shift is offered to. */
export function EventManageInvitationsScreen({
  route: { params },
  navigation,
}: ScreenProps<EventManageParams, EventManageModalRoute.Invitations>) {
  const { invitationOptions, selectedMembers, onSelectedMembersChange } = params;
  return (
    <MembersPicker
      shiftOptions={invitationOptions}
      selectedMembers={selectedMembers}
      onConfirm={(members) => {
        onSelectedMembersChange(members);
        navigation.goBack();
      }}
    />
  );
}
