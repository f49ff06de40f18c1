import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { useEditRight } from '../events/useEditRight';
import { InfoRow } from './InfoRow';
import { PublishParameters } from './PublishParameters';

/** To whom the shift is offered, for those who may offer it. */
export function PublicationRow({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const { hasJobPortal } = useGroupSettings();
  const canEdit = useEditRight();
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
