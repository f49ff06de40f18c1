/*
 * Wraps the general members picker as a screen, with its options and its callback taken from the
 * route parameters.
 */
import { MembersPicker } from '@/features/editor/pickers/MembersPicker';
import type { ScreenProps } from '@/routes/main';
import type { ReplacementModalRoute, ReplacementParams } from '@/routes/staffing';

/** Who takes over. */
export const ReplacementMemberScreen = ({
  route: { params },
  navigation,
}: ScreenProps<ReplacementParams, ReplacementModalRoute.AssignedMembers>) => (
  <MembersPicker
    multiple={params.multiple}
    shiftOptions={params.assignationOptions}
    selectedMembers={params.selectedMembers}
    onConfirm={(members) => {
      // Hands over the choice before leaving, so the form already has it when it shows again.
      params.onSelectedMembersChange(members);
      navigation.goBack();
    }}
  />
);
