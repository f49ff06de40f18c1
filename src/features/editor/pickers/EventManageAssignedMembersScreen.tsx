import type { AssignedMembersParams } from '@/routes/shiftEditor';
import { MembersPicker } from './MembersPicker';

/** Of any stack whose screens choose who works a shift. */
interface Props {
  route: { params: AssignedMembersParams };
  navigation: { goBack: () => void };
}

/** Who works the shift. */
export const EventManageAssignedMembersScreen = ({ route: { params }, navigation }: Props) => (
  <MembersPicker
    multiple={params.multiple}
    shiftOptions={params.assignationOptions}
    selectedMembers={params.selectedMembers}
    onConfirm={(members) => {
      params.onSelectedMembersChange(members);
      navigation.goBack();
    }}
  />
);
