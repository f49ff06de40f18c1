import { useTranslation } from '@/i18n/useTranslation';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { isSameValue } from '@/ui/form/isSameValue';
import { useSelected } from '@/ui/form/useForm';
import { Text } from '@/ui/Text';
import type { EventFormStart } from './loadEventForm';
import type { EventForm, EventManageFormValues } from './values/EventManageFormValues';

interface Props {
  form: EventForm;
  start: EventFormStart;
}

/** What candidates on the job portal have read. */
const published: (keyof EventManageFormValues)[] = [
  'startsAt',
  'endsAt',
  'teamId',
  'skillId',
  'locationId',
  'rrule',
];

/** Tells that the job portal keeps showing the rest of the series as it was. */
export function PublishedNotice({ form, start: { event, values: former } }: Props) {
  const { t } = useTranslation();
  const isChanged = useSelected(form, ({ values }) =>
    published.some((name) => !isSameValue(values[name], former[name])),
  );
  if (!isChanged || event?.isDraft || !event?.isPublishedExternally) return null;
  return (
    <AlertBanner severity="error">
      <Text>{t('event:manage.editInstanceError')}</Text>
    </AlertBanner>
  );
}
