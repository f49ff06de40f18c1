/*
 * Renders one form for three cases: a planner replaces somebody, an employee asks to be replaced,
 * or a planner approves such a request. The right to edit and isNew decide which parts appear.
 * Planners also choose between naming a member and inviting by a rule, and see the premiums. The
 * values live in the form store, which the field components read and write, and submitting goes
 * through that store.
 */
import { StyleSheet, View } from 'react-native';
import { EventCardBase } from '@/features/shifts/card/EventCardBase';
import { PremiumsTile } from '@/features/shifts/premiums/PremiumsTile';
import { useTranslation } from '@/i18n/useTranslation';
import { PermissionCode } from '@/model/account/PermissionRole';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useShiftRight } from '@/session/company/useShiftRight';
import { SegmentedControl } from '@/ui/controls/SegmentedControl';
import { FieldRow } from '@/ui/form/FieldRow';
import { FormField } from '@/ui/form/FormField';
import { FormScreen } from '@/ui/form/FormScreen';
import { TextField } from '@/ui/form/TextField';
import { useFormValue, useSelected } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import { ReplacementAssignedMemberField } from './ReplacementAssignedMemberField';
import { ReplacementInvitationsField } from './ReplacementInvitationsField';
import { ReplacementFormMode } from './replacementRequests';
import { type ReplacementFormOptions, useReplacementForm } from './useReplacementForm';

const { CREATE_ASSIGNATION, CREATE_OPEN } = ReplacementFormMode;

interface Props extends ReplacementFormOptions {
  event: ScheduleEventWithRelations;
}

/** Why somebody has to be replaced, and for those who plan shifts also by whom. */
export function ReplacementForm({ event, isNew, ...options }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const hasRight = useShiftRight();
  // Asked for the team of this shift, so one person may plan in one team and merely ask in
  // another.
  const canEdit = hasRight(PermissionCode.EDIT, event.teamId);
  // The right goes into the form hook too, so that the form's logic and the fields below follow
  // the same answer.
  const { form, premiums } = useReplacementForm({ event, isNew, ...options }, canEdit);
  // Decides which fields stand under the switch: the member for CREATE_ASSIGNATION, otherwise the
  // preview, rule and approval. Changing it sets just the mode, so a member picked earlier stays
  // in the form.
  const mode = useFormValue(form, 'mode');
  const isSubmitting = useSelected(form, (state) => state.isSubmitting);
  // A new form says CREATE_REPLACEMENT_REQUEST to a planner and REQUEST_REPLACEMENT to others.
  // With isNew false the label uses APPROVE_REQUEST and this value is not used.
  const request = canEdit ? 'CREATE_REPLACEMENT_REQUEST' : 'REQUEST_REPLACEMENT';
  // An existing request shows its stored reason, or an empty text if it had none, and the field is
  // locked. For a new one the field is open and gets no value here.
  return (
    <FormScreen
      label={t(`event:recurrence.action.${isNew ? request : 'APPROVE_REQUEST'}`)}
      isBusy={isSubmitting}
      onSubmit={() => void form.submitForm()}
    >
      <View style={styles.column}>
        <Text weight="semiBold">
          {formatDate(event.startsAtDateTime, dateFormats.fullWithWeekday)}
        </Text>
        <EventCardBase event={event} showAvatar showName isVeiled={event.isCancelled} />
        <FormField form={form} name="reason">
          <TextField
            textAffix={`${t('fields.reason')} (${t('optional').toLowerCase()})`}
            value={isNew ? undefined : (event.request?.reason ?? '')}
            multiline
            extraProps={{ editable: isNew, autoCorrect: false, spellCheck: false }}
          />
        </FormField>
        {canEdit && (
          <View>
            <View style={styles.modes}>
              <SegmentedControl
                segments={[
                  { value: CREATE_ASSIGNATION, label: t('event:replacement.modes.withAssignment') },
                  { value: CREATE_OPEN, label: t('event:replacement.modes.open') },
                ]}
                value={mode}
                onChange={(next) => form.setFieldValue('mode', next)}
              />
            </View>
            {mode === CREATE_ASSIGNATION ? (
              <ReplacementAssignedMemberField form={form} event={event} />
            ) : (
              <ReplacementInvitationsField form={form} event={event} />
            )}
            <FieldRow form={form} name="decidedPremiums" icon="custom/premium">
              <PremiumsTile
                premiums={premiums}
                canEditFinance={hasRight(PermissionCode.EDIT_FINANCE, event.teamId)}
              />
            </FieldRow>
          </View>
        )}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16 },
  modes: { flexDirection: 'row', marginBottom: 16 },
});
