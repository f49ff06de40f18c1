/*
 * Previews who would be invited and lets the planner change the rule and whether approval is
 * needed. The chosen rule is written to the form, read back from it and put into the preview
 * query, so the list of invitees follows the choice. The same answer feeds the alert about limits.
 */
import { StyleSheet } from 'react-native';
import { invitationPreviewQuery } from '@/features/editor/publish/invitationPreview';
import { Invitees } from '@/features/editor/publish/Invitees';
import { InvitationRuleTile } from '@/features/shifts/assign/InvitationRuleTile';
import { InvitationsLimitAlert } from '@/features/shifts/invitations/InvitationsLimitAlert';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { FieldRow } from '@/ui/form/FieldRow';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { FormGroup } from '@/ui/layout/FormGroup';
import { FormRow } from '@/ui/layout/FormRow';
import { getAssignmentOptions, type ReplacementFormValues } from './replacementRequests';

interface Props {
  form: FormStore<ReplacementFormValues>;
  event: ScheduleEvent;
}

/** Who will be invited to take the shift, and by which rule. */
export function ReplacementInvitationsField({ form, event }: Props) {
  const { t } = useTranslation();
  const ruleId = useFormValue(form, 'invitationRuleId');
  // What remains beside the data, such as the error, goes to Invitees, which can then show the
  // state of the read itself.
  const { data, ...read } = useRead(invitationPreviewQuery(getAssignmentOptions(event, ruleId)));
  // Undefined until the preview has arrived. The alert then counts 0 invitations, while Invitees
  // receives the undefined and can tell unknown from nobody.
  const invitees = data?.recommendedMembers;
  return (
    <>
      <FormRow emptyIcon>
        <FormGroup style={styles.preview}>
          <InvitationsLimitAlert limit={data?.limits} invitationCount={invitees?.length ?? 0} />
          <Invitees members={invitees} read={read} />
        </FormGroup>
      </FormRow>
      <FieldRow form={form} name="invitationRuleId" icon="material-community/tune">
        <InvitationRuleTile
          ruleId={ruleId}
          onChoose={({ _id }) => form.setFieldValue('invitationRuleId', _id)}
        />
      </FieldRow>
      <FieldRow form={form} name="subsApproval" icon="material-community/check-all">
        <LabeledSwitch>{t('fields.needsApproval')}</LabeledSwitch>
      </FieldRow>
    </>
  );
}

const styles = StyleSheet.create({ preview: { gap: 8 } });
