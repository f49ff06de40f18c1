/*
 * Shows a switch for whether the shift is a replacement and, for a new shift with the switch on, a
 * tile that opens the choice of the person replaced. Both values live in the form, which the
 * switch and the callback given to the other screen write to.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from '@/i18n/useTranslation';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { ValueTile } from '@/ui/controls/ValueTile';
import { useFormValue } from '@/ui/form/useForm';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import type { EventForm } from '../values/EventManageFormValues';

interface Props {
  /**
   * For a stored shift the switch is disabled and the tile for the person is left out.
   */
  form: EventForm;
  /** Later nobody changes whether a shift is a replacement. */
  isNew: boolean;
}

/** Whether somebody is replaced in this shift, and who. */
export function ReplacementFields({ form, isNew }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  // Turning the switch in either direction clears the person as well. Otherwise someone chosen
  // earlier would stay in the form unseen after it is turned off.
  const isReplacement = useFormValue(form, 'isReplacement');
  const member = useFormValue(form, 'replacementMember');
  return (
    <>
      <FormRow icon="material-community/account-switch-outline" iconMarginEnd>
        <LabeledSwitch
          value={isReplacement}
          disabled={!isNew}
          onValueChange={(value) =>
            form.setFieldValues({ isReplacement: value, replacementMember: undefined })
          }
        >
          {t('fields.replacement')}
        </LabeledSwitch>
      </FormRow>
      {isNew && isReplacement && (
        <FormRow emptyIcon>
          <FormGroup>
            <ValueTile
              arrow="right"
              title={t('fields.employee')}
              label={member?.fullName}
              placeholder={t('placeholders.member')}
              onPress={() =>
                navigation.navigate(EventManageModalRoute.ReplacementMember, {
                  // The other screen hands its choice back through this callback, and the tile
                  // shows the new name because this component follows `replacementMember`.
                  onSelectedMemberChange: (chosen) =>
                    form.setFieldValue('replacementMember', chosen),
                })
              }
            />
          </FormGroup>
        </FormRow>
      )}
    </>
  );
}
