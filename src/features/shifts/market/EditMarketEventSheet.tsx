import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { FormFields } from '@/ui/form/FormFields';
import { useChange } from '@/ui/form/useChange';
import { useForm } from '@/ui/form/useForm';
import { useForms } from '@/ui/form/useForms';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { TypedContext } from '@/ui/overlay/TypedContext';
import { useIsHeld } from '@/ui/overlay/useIsHeld';
import { useKeepTyped } from '@/ui/overlay/useKeepTyped';
import { PickerActions } from '@/ui/selection/PickerActions';
import { Text } from '@/ui/Text';
import { eventQuery, findShift } from '../events/eventQuery';
import { MarketSalaryFields } from './MarketSalaryFields';
import {
  getMarketChanges,
  getMarketSalaryValues,
  keepChosenWages,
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
  const { _id: eventId } = event;
  /** What the form says as it opens. */
  const [seen, setSeen] = useState(() => getMarketSalaryValues(event));
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setSeen(getMarketSalaryValues(event));
  }
  const { run, isRunning } = useChange<MarketSalaryValues, ScheduleEventWithRelations, unknown>({
    seen,
    load: async () => (await findShift(eventId)) ?? event,
    read: getMarketSalaryValues,
    together: ['displayMarketSalaryOption', 'marketHourlyWages'],
    send: (values, now) =>
      eventsService.updateMarketRequest(eventId, {
        ...getMarketChanges(now, values),
        // They are written on the web, perhaps just now.
        positionDescriptions: now.marketEvent?.positionDescriptions,
      }),
    invalidates: [eventQuery(eventId).queryKey],
    onDone: onConfirm,
  });
  const isHeld = useIsHeld(isRunning);
  const { dismiss, reportTyped } = useKeepTyped(visible, isHeld ? undefined : onDismiss);
  return (
    <BottomSheet visible={visible} title={t('event:manageShift.publish.title')} onDismiss={dismiss}>
      <TypedContext value={reportTyped}>
        <Publication
          event={event}
          initialValues={seen}
          onSubmit={(values) => run(keepChosenWages(values))}
          isBusy={isRunning}
          onCancel={onDismiss}
        />
      </TypedContext>
    </BottomSheet>
  );
}

interface PublicationProps {
  event: ScheduleEventWithRelations;
  initialValues: MarketSalaryValues;
  onSubmit: (values: MarketSalaryValues) => Promise<unknown>;
  isBusy: boolean;
  onCancel: () => void;
}

function Publication({ event, initialValues, onSubmit, isBusy, onCancel }: PublicationProps) {
  const { t } = useTranslation();
  const { validatorsBuilder } = useForms();
  const form = useForm({
    initialValues,
    validate: (values) => validateMarketSalary(values, validatorsBuilder),
    onSubmit,
  });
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
      <PickerActions loading={isBusy} onCancel={onCancel} onSelect={form.submitForm} />
    </FormFields>
  );
}
