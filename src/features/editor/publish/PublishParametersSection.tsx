import { StyleSheet, View } from 'react-native';
import { MarketSalaryFields } from '@/features/shifts/market/MarketSalaryFields';
import type { MarketSalaryValues } from '@/features/shifts/market/marketSalary';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormField } from '@/ui/form/FormField';
import type { FormStore } from '@/ui/form/formStore';
import { useFormValue } from '@/ui/form/useForm';
import { Accordion } from '@/ui/layout/Accordion';
import { Collapsible } from '@/ui/layout/Collapsible';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useRefusals } from '../fields/useRefusals';
import { Section } from '../Section';
import { type EventForm, EventManageFormMode } from '../values/EventManageFormValues';
import { InternalPublishFields } from './InternalPublishFields';

interface Props {
  form: EventForm;
  /** Absent for a new shift. */
  event?: ScheduleEventWithRelations;
  /** The company's account on the job portal works. */
  hasPortal: boolean;
}

/** To whom an open shift is offered: the company's employees, candidates on the job portal, or both. */
export function PublishParametersSection({ form, event, hasPortal }: Props) {
  const { t } = useTranslation();
  const mode = useFormValue(form, 'mode');
  const assignedMembers = useFormValue(form, 'assignedMembers');
  const internal = useFormValue(form, 'internal');
  const alarms = useRefusals(form, ['numberOfEmployees', 'marketHourlyWages']);
  const request = event?.request;
  const isOpen = !assignedMembers.length && !!request?.isOpenShift;
  const isOffered = !event || isOpen || !!(request?.isReplacement && request.isApproved);
  if (!isOffered) return null;

  const isEditable = !event || event.isDraft;
  const hasChoice = !event && hasPortal;
  const title = t('event:manageShift.publish.internal.title');
  return (
    <Section isFolding>
      <Accordion
        condensed
        defaultOpened={!event}
        alarms={alarms}
        headerContent={<Text weight="bold">{t('event:manageShift.publish.title')}</Text>}
      >
        {isEditable && event?.isRecurrent && (
          <AlertBanner>
            <Text>{t('event:manage.editMarketEventAlert')}</Text>
          </AlertBanner>
        )}
        {hasChoice ? (
          <FormField form={form} name="internal">
            <SwitchRow label={title} />
          </FormField>
        ) : (
          <Text weight="medium" style={styles.title}>
            {title}
          </Text>
        )}
        <Collapsible in={internal || !hasPortal}>
          {!isEditable && (
            <AlertBanner severity="info">
              <Text>{t('event:manage.parametersCannotBeChanged')}</Text>
            </AlertBanner>
          )}
          <InternalPublishFields
            form={form}
            isCounted={mode === EventManageFormMode.CREATE_OPEN || !!event?.isOpen}
            disabled={!isEditable}
          />
        </Collapsible>
        {hasChoice && <ExternalPublishFields form={form} />}
      </Accordion>
    </Section>
  );
}

/** What candidates on the job portal see of a series. */
function ExternalPublishFields({ form }: { form: EventForm }) {
  const { t } = useTranslation();
  const external = useFormValue(form, 'external');
  const rule = useFormValue(form, 'rrule');
  const isDescribed = !!useFormValue(form, 'marketPositionDescriptions');
  const hasEnd = !!(rule?.options.until || rule?.options.count);
  return (
    <View style={styles.external}>
      <FormField form={form} name="external">
        <SwitchRow
          label={t('event:manageShift.publish.external.title')}
          description={t('event:manageShift.publish.external.desc')}
          disabled={!hasEnd}
        />
      </FormField>
      {!hasEnd && (
        <AlertBanner severity="info">
          <Text>{t('event:manageShift.publish.external.disabledMessages.shiftRecurrence')}</Text>
        </AlertBanner>
      )}
      <Collapsible in={external}>
        <MarketSalaryFields
          // These fields read and write their own values only.
          form={form as unknown as FormStore<MarketSalaryValues>}
          isDescribed={isDescribed}
          rule={rule}
        />
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  external: { gap: 8, paddingVertical: 8, borderTopWidth: 1, borderColor: theme.colors.grey[200] },
});
