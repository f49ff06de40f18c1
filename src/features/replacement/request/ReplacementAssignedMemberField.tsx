/*
 * Shows who was picked to take over and opens a picker to change that. The picker is another
 * screen, so the present choice, the options for finding members and a callback travel as
 * navigation parameters. ReplacementMemberScreen calls that callback, which writes into this form.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { ReplacementModalRoute, type ReplacementParams } from '@/routes/staffing';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import { FieldRow } from '@/ui/form/FieldRow';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { getAssignmentOptions, type ReplacementFormValues } from './replacementRequests';

interface Props {
  form: FormStore<ReplacementFormValues>;
  event: ScheduleEvent;
}

/** Who takes the shift. */
export function ReplacementAssignedMemberField({ form, event }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<ReplacementParams>>();
  const members = useFormValue(form, 'assignedMembers');
  // The rule belongs to the other mode of the form, but it also goes into the options that the
  // picker works with.
  const ruleId = useFormValue(form, 'invitationRuleId');
  // The form holds a list, while one person takes the shift: the chip shows the first, or the
  // placeholder when the list is empty.
  const [member] = members;
  return (
    <FieldRow form={form} name="assignedMembers" icon="material-community/account-outline">
      <ChipsField
        title={t('fields.assignedMember')}
        chips={member ? <Chip>{member.fullName}</Chip> : t('placeholders.member')}
        onPress={() =>
          navigation.navigate(ReplacementModalRoute.AssignedMembers, {
            multiple: false,
            assignationOptions: getAssignmentOptions(event, ruleId),
            selectedMembers: members,
            // Writes to the form store directly, since the answer comes from another screen.
            onSelectedMembersChange: (chosen) => form.setFieldValue('assignedMembers', chosen),
          })
        }
      />
    </FieldRow>
  );
}
