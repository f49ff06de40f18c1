import { useState } from 'react';
import { queryClient } from '@/http/queryClient';
import { useTranslation } from '@/i18n/useTranslation';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useWrite } from '@/http/useWrite';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormFields } from '@/ui/form/FormFields';
import { mergeFields } from '@/ui/form/mergeFields';
import { useForm, useFormState } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { TypedContext } from '@/ui/overlay/TypedContext';
import { useKeepTyped } from '@/ui/overlay/useKeepTyped';
import { PickerActions } from '@/ui/selection/PickerActions';
import { Text } from '@/ui/Text';
import { eventQuery } from '../events/eventQuery';
import { MarketSalaryFields } from './MarketSalaryFields';
import {
  getMarketChanges,
  getMarketSalaryValues,
  type MarketSalaryValues,
  validateMarketSalary,
} from './marketSalary';

interface Props {
  event: ScheduleEventWithRelations;
  visible: boolean;
  /** The changes are saved. */
  onConfirm: () => void;
  onDismiss: () => void;
}

/** Changes what candidates see of a shift that is on the job portal. */
export function EditMarketEventSheet({ event, visible, onConfirm, onDismiss }: Props) {
  const { t } = useTranslation();
  const loadAnew = async () => (await queryClient.fetchQuery(eventQuery(event._id))).events[0];
  const { run, isRunning } = useWrite({
    write: async (values: MarketSalaryValues, shown: ScheduleEventWithRelations) => {
      const now = (await loadAnew()) ?? shown;
      const merged = mergeFields({
        wanted: values,
        shown,
        now,
        read: getMarketSalaryValues,
        inseparable: ['displayMarketSalaryOption', 'marketHourlyWages'],
      });
      // Where others have set another wage, that is what the person sees next.
      if (merged)
        await eventsService.updateMarketRequest(event._id, {
          ...getMarketChanges(now, merged),
          // They are written on the web, perhaps just now.
          positionDescriptions: now.marketEvent?.positionDescriptions,
        });
      return true;
    },
    findAnswer: async (values) => {
      const now = await loadAnew();
      return (now && !Object.keys(getMarketChanges(now, values)).length) || undefined;
    },
    invalidates: [eventQuery(event._id).queryKey],
    onDone: () => onConfirm(),
  });
  const cancel = isRunning ? undefined : onDismiss;
  const { dismiss, reportTyped } = useKeepTyped(visible, cancel);
  return (
    <BottomSheet visible={visible} title={t('event:manageShift.publish.title')} onDismiss={dismiss}>
      <TypedContext value={reportTyped}>
        <Publication event={event} onSubmit={run} onCancel={cancel} />
      </TypedContext>
    </BottomSheet>
  );
}

interface PublicationProps {
  event: ScheduleEventWithRelations;
  onSubmit: (values: MarketSalaryValues, shown: ScheduleEventWithRelations) => Promise<unknown>;
  onCancel?: () => void;
}

function Publication({ event, onSubmit, onCancel }: PublicationProps) {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const [shown] = useState(event);
  const form = useForm({
    initialValues: getMarketSalaryValues(shown),
    validate: (values) => validateMarketSalary(values, validatorsBuilder),
    onSubmit: (values) => onSubmit(values, shown),
  });
  const { isSubmitting } = useFormState(form);
  return (
    <FormFields onSubmit={form.submitForm}>
      {event.isRecurrent && (
        <AlertBanner>
          <Text>{t('event:manage.editMarketEventAlert')}</Text>
        </AlertBanner>
      )}
      <MarketSalaryFields
        form={form}
        isDescribed={!!event.marketEvent?.positionDescriptions}
        rule={event.getRecurrenceRule()}
      />
      <PickerActions
        loading={isSubmitting}
        onCancel={() => onCancel?.()}
        onSelect={form.submitForm}
      />
    </FormFields>
  );
}
