/*
 * Shows the assigned members as chips and opens the screen on which they are chosen. The current
 * choice travels there in the route params, together with a callback that writes the new one into
 * the form. As the field follows `assignedMembers`, the chips change with it.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from '@/i18n/useTranslation';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { ChipsField } from '@/ui/controls/ChipsField';
import { Chip } from '@/ui/display/Chip';
import { useFormValue } from '@/ui/form/useForm';
import { type EventForm, EventManageFormMode } from '../values/EventManageFormValues';
import { getAssignmentOptions } from '../values/eventFormRequests';
import { FieldRow } from '@/ui/form/FieldRow';

interface Props {
  form: EventForm;
  eventId?: string;
}

/**
 * Further members are only counted: six of them show as four names and "+2".
 */
const MOST_NAMES = 4;

/** Who works the shift. */
export function AssignedMembersField({ form, eventId }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  const members = useFormValue(form, 'assignedMembers');
  // Zero or negative for up to four members, in which case the counting chip is left out.
  const others = members.length - MOST_NAMES;
  const open = () => {
    // Read when the field is pressed, since this component follows `assignedMembers` alone and may
    // not have rendered after a change of the mode or the times.
    const { values } = form.getState();
    navigation.navigate(EventManageModalRoute.AssignedMembers, {
      multiple: values.mode === EventManageFormMode.CREATE_ASSIGNATION,
      assignationOptions: getAssignmentOptions(values, eventId),
      selectedMembers: members,
      // Replaces the whole list, so `chosen` has to include those who were selected before and
      // stay.
      onSelectedMembersChange: (chosen) => form.setFieldValue('assignedMembers', chosen),
    });
  };
  return (
    <FieldRow form={form} name="assignedMembers" icon="material-community/account-outline">
      <ChipsField
        title={t('assignAMember')}
        chips={
          members.length ? (
            <>
              {members.slice(0, MOST_NAMES).map(({ _id, fullName }) => (
                <Chip key={_id} fullWidth>
                  {fullName || t('roles.member')}
                </Chip>
              ))}
              {others > 0 && <Chip>{`+${others}`}</Chip>}
            </>
          ) : (
            t('placeholders.members')
          )
        }
        onPress={open}
      />
    </FieldRow>
  );
}
