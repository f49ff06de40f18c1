import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { InvitationRuleTile } from '@/features/shifts/assign/InvitationRuleTile';
import { InvitationsLimitAlert } from '@/features/shifts/invitations/InvitationsLimitAlert';
import { useTranslation } from '@/i18n/useTranslation';
import { without } from '@/model/collections/collections';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { useField } from '@/ui/form/FieldContext';
import { FormField } from '@/ui/form/FormField';
import { useFormValue } from '@/ui/form/useForm';
import { WholeNumberField } from '@/ui/form/WholeNumberField';
import { TileRow } from '@/ui/layout/TileRow';
import { MinimumScoreTile } from '../advanced/MinimumScoreTile';
import type { EventForm } from '../values/EventManageFormValues';
import { Invitees } from './Invitees';
import { useEventFormInvitations } from './useEventFormInvitations';

interface Props {
  form: EventForm;
  /** Whether the shift looks for several people. */
  isCounted: boolean;
  /** A published shift keeps what it was published with. */
  disabled: boolean;
}

const RULE_AND_SCORE = [7, 3];

/** Which employees are invited, and how many the shift needs. */
export function InternalPublishFields({ form, isCounted, disabled }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<EventManageParams>>();
  const ruleId = useFormValue(form, 'invitationRuleId');
  const isForced = useFormValue(form, 'forcedInvitationRule');
  const { membersToBeInvited, invitationsLimit, invitationOptions, isKnown, read } =
    useEventFormInvitations(form);
  const chooseInvitees = () =>
    navigation.push(EventManageModalRoute.Invitations, {
      invitationOptions,
      selectedMembers: membersToBeInvited,
      onSelectedMembersChange(members) {
        const { extraMemberIds, favoriteMemberIds } = form.getState().values;
        const ids = members.map(({ _id }) => _id);
        const shown = membersToBeInvited.map(({ _id }) => _id);
        // Whoever only looks at them has chosen nobody: at another time others may fit.
        if (ids.length === shown.length && !without(ids, shown).length) return;
        const chosen = new Set(ids);
        form.setFieldValues({
          // Some who are invited beyond the rule may not be listed any more.
          inviteeIds: [...ids, ...without(extraMemberIds, shown)],
          favoriteMemberIds: favoriteMemberIds.filter((id) => chosen.has(id)),
        });
      },
    });
  return (
    <View style={styles.column}>
      <Invitees
        members={isKnown ? membersToBeInvited : undefined}
        read={read}
        onPress={disabled ? undefined : chooseInvitees}
      />
      {isCounted && (
        <FormField form={form} name="numberOfEmployees">
          <Quantity editable={!disabled} />
        </FormField>
      )}
      <TileRow widths={RULE_AND_SCORE}>
        <InvitationRuleTile
          ruleId={ruleId}
          disabled={disabled || isForced}
          onChoose={({ _id, subsMinRating }) => {
            // Whoever only looks at the rules keeps the people chosen beside them.
            if (_id === ruleId) return;
            const { invitationSettings } = form.getState().values;
            form.setFieldValues({
              invitationRuleId: _id,
              invitationSettings: { ...invitationSettings, minimumRating: subsMinRating ?? 0 },
              inviteeIds: undefined,
              excludedMemberIds: [],
              extraMemberIds: [],
            });
          }}
        />
        <FormField form={form} name="invitationSettings.minimumRating">
          <MinimumScoreTile title={t('fields.minimumScore')} disabled={disabled} />
        </FormField>
      </TileRow>
      <FormField form={form} name="invitationSettings.subsApproval">
        <LabeledSwitch inverted disabled={disabled}>
          {t('fields.needsApproval')}
        </LabeledSwitch>
      </FormField>
      <InvitationsLimitAlert limit={invitationsLimit} invitationCount={membersToBeInvited.length} />
    </View>
  );
}

/** Within its field, for the error to find it. */
function Quantity({ editable }: { editable: boolean }) {
  const { t } = useTranslation();
  const { value = null, onChange } = useField<number | null>();
  return (
    <WholeNumberField
      label={t('fields.quantity')}
      value={value}
      editable={editable}
      onChange={onChange}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 12, paddingBottom: 12 },
});
