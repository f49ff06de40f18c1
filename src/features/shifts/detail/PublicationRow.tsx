import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useEditRight } from '../events/useEditRight';
import { InfoRow } from './InfoRow';
import { PublishParameters } from './PublishParameters';

/** To whom the shift is offered, for those who may offer it. */
export function PublicationRow({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const group = useCurrentGroup();
  const canEdit = useEditRight();
  const hasJobPortal = !!(group?.qjr && group.qjrValidated);
  if (!canEdit(event, true) || !(event.isOpen || hasJobPortal)) return null;
  return (
    <InfoRow
      leftIcon="custom/inbox-customize"
      iconAlign="flex-start"
      title={t(
        hasJobPortal
          ? 'event:detail.publishParameters.qjrActivatedTitle'
          : 'event:detail.publishParameters.qjrDeactivatedTitle',
      )}
    >
      <PublishParameters
        event={event}
        showInternalPublish={event.isOpen}
        showExternalPublish={hasJobPortal}
      />
    </InfoRow>
  );
}
