import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenOf } from '@/model/scheduling/premium/choosePremiums';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { LabeledSwitch } from '@/ui/controls/LabeledSwitch';
import { SegmentedControl } from '@/ui/controls/SegmentedControl';
import { FieldRow } from '@/ui/form/FieldRow';
import { KeyboardAwareScrollViewProvider } from '@/ui/form/KeyboardAwareScrollViewProvider';
import { useFormValue, useSelected } from '@/ui/form/useForm';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { FormRow } from '@/ui/layout/FormRow';
import { theme } from '@/ui/theme';
import { AdvancedParametersSection } from './advanced/AdvancedParametersSection';
import { BreaksField } from './breaks/BreaksField';
import { BudgetsFooter } from './budgets/BudgetsFooter';
import { AssignedMembersField } from './fields/AssignedMembersField';
import { EventDateTimeFields } from './fields/EventDateTimeFields';
import { PlaceFields } from './fields/PlaceFields';
import { ReplacementFields } from './fields/ReplacementFields';
import type { EventFormStart } from './loadEventForm';
import { PublishParametersSection } from './publish/PublishParametersSection';
import { PublishedNotice } from './PublishedNotice';
import { QualificationsField } from './qualifications/QualificationsField';
import { RecurrenceField } from './recurrence/RecurrenceField';
import { SaveDialogs } from './save/SaveDialogs';
import { Section } from './Section';
import { TasksField } from './tasks/TasksField';
import { useEventForm } from './useEventForm';
import { EventManageFormMode } from './values/EventManageFormValues';

const { CREATE_ASSIGNATION, CREATE_OPEN, EDIT } = EventManageFormMode;

interface Props {
  start: EventFormStart;
  onSaved: () => void;
}

/** Everything about one shift, from when and where to who works it. */
export function EventManageForm({ start, onSaved }: Props) {
  const { t } = useTranslation();
  const { event } = start;
  const { replacementsEnabled } = useGroupSettings();
  const {
    form,
    save,
    canCreate,
    limitsOf,
    modules,
    hasPortal,
    scheduleSettings,
    premiums,
    readOf,
  } = useEventForm(start, onSaved);
  const isSubmitting = useSelected(form, (state) => state.isSubmitting);
  const isBusy = isSubmitting || save.isSaving;
  const mode = useFormValue(form, 'mode');
  const teamId = useFormValue(form, 'teamId');
  const skillId = useFormValue(form, 'skillId');
  const isReplacement = useFormValue(form, 'isReplacement');
  const isFree = canCreate(teamId);
  const hasPost = !!teamId && !!skillId;
  const kind = isReplacement ? 'Replacement' : 'Shift';
  return (
    <>
      <NavigationOptions
        navigationOptions={{
          title: t(`event:manage.${event ? 'edit' : 'create'}${kind}Title`),
        }}
      />
      <HeaderCheck label={t('save')} loading={isBusy} onPress={() => void form.submitForm()} />
      <KeyboardAwareScrollViewProvider isBusy={isBusy} contentContainerStyle={styles.content}>
        <PublishedNotice form={form} start={start} />
        <Section>
          {isFree && mode !== EDIT && (
            <FormRow>
              <SegmentedControl
                segments={[
                  { value: CREATE_ASSIGNATION, label: t('event:manage.modes.withAssignation') },
                  { value: CREATE_OPEN, label: t('event:manage.modes.openShift') },
                ]}
                value={mode}
                onChange={(next) => form.setFieldValue('mode', next)}
              />
            </FormRow>
          )}
          {isFree && (
            <FieldRow form={form} name="isDraft" icon="material-community/file-outline">
              <LabeledSwitch>{t('event:manageShift.draft')}</LabeledSwitch>
            </FieldRow>
          )}
          {replacementsEnabled && <ReplacementFields form={form} isNew={!event} />}
          <EventDateTimeFields form={form} isOfSeries={!!event?.isRecurrent} />
          {isFree && <RecurrenceField form={form} />}
          <PlaceFields form={form} start={start} changesOf={limitsOf} />
        </Section>
        <Section>
          <BreaksField form={form} scheduleSettings={scheduleSettings} />
        </Section>
        {hasPost && mode !== CREATE_ASSIGNATION && (
          <PublishParametersSection form={form} event={event} hasPortal={hasPortal} />
        )}
        {hasPost && isFree && mode !== CREATE_OPEN && (
          <Section>
            <AssignedMembersField form={form} eventId={event?._id} />
          </Section>
        )}
        {modules.showTasksModule && (
          <Section isFolding>
            <TasksField form={form} read={readOf('tasks')} />
          </Section>
        )}
        <Section isFolding>
          <AdvancedParametersSection form={form} canCreate={isFree} premiums={premiums} />
        </Section>
        {/* At the end, where nothing moves when they come. */}
        {modules.showQualifications && (
          <Section>
            <QualificationsField form={form} read={readOf('qualifications')} />
          </Section>
        )}
      </KeyboardAwareScrollViewProvider>
      <BudgetsFooter form={form} start={start} premiums={chosenOf(premiums.choices)} />
      <SaveDialogs form={form} event={event} save={save} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, backgroundColor: theme.colors.grey[100] },
});
