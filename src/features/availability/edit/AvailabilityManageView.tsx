import { useOpenedAt } from '@/http/useOpenedAt';
import { useCloseSaved } from '@/ui/useCloseSaved';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import {
  AvailabilityType,
  isDayAvailability,
} from '@/model/scheduling/availability/AvailabilityType';
import type { AvailabilityModalRoute, AvailabilityParams } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { useAvailability } from '../useAvailability';
import { useCurrentAvailability } from '../useCurrentAvailability';
import { AvailabilityManageForm } from './AvailabilityManageForm';

type Props = ScreenProps<AvailabilityParams, AvailabilityModalRoute.Manage>;

/** When a member can usually work: a new answer, or a change to one that waits for approval. */
export default function AvailabilityManageView({ route: { params } }: Props) {
  const { t } = useTranslation();
  const { availabilityId, forMemberId, forMemberTeamIds } = params;
  const viewer = useCurrentMember();
  const close = useCloseSaved();
  return (
    <>
      <NavigationOptions navigationOptions={{ title: t('availability:manage.title') }} />
      {availabilityId ? (
        <Changed availabilityId={availabilityId} onDone={close} />
      ) : (
        <New
          memberId={forMemberId ?? viewer?._id ?? ''}
          teamIds={forMemberTeamIds}
          onDone={close}
        />
      )}
    </>
  );
}

type ChangedProps = { availabilityId: string; onDone: () => void };

function Changed({ availabilityId, onDone }: ChangedProps) {
  const { DayAvailability } = AvailabilityType;
  const openedAt = useOpenedAt();
  const { availability, read } = useAvailability(availabilityId, DayAvailability);
  if (!availability || !isDayAvailability(availability) || read.answeredAt < openedAt)
    return <NotLoaded {...read} leadsBack />;
  return (
    <AvailabilityManageForm
      {...{ availability, availabilityId, onDone }}
      memberId={availability.memberId}
    />
  );
}

/** It starts as a copy of the one that is in force. */
function New(props: { memberId: string; teamIds?: string[]; onDone: () => void }) {
  const { currentAvailability, read } = useCurrentAvailability(props.memberId);
  if (currentAvailability === undefined) return <NotLoaded {...read} />;
  return <AvailabilityManageForm {...props} availability={currentAvailability} />;
}
