import { useTranslation } from '@/i18n/useTranslation';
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
export default function AvailabilityManageView({ navigation, route: { params } }: Props) {
  const { t } = useTranslation();
  const { availabilityId, forMemberId: memberId = '', forMemberTeamIds: teamIds } = params;
  const member = { memberId, teamIds, onDone: navigation.goBack };
  return (
    <>
      <NavigationOptions navigationOptions={{ title: t('availability:manage.title') }} />
      {availabilityId ? (
        <Changed {...member} availabilityId={availabilityId} />
      ) : (
        <New {...member} />
      )}
    </>
  );
}

type Member = { memberId: string; teamIds?: string[]; onDone: () => void };

function Changed(props: Member & { availabilityId: string }) {
  const { availability, read } = useAvailability(
    props.availabilityId,
    AvailabilityType.DayAvailability,
  );
  if (!availability || !isDayAvailability(availability)) return <NotLoaded {...read} />;
  return <AvailabilityManageForm {...props} availability={availability} />;
}

/** It starts as a copy of the one that is in force. */
function New(props: Member) {
  const { currentAvailability, read } = useCurrentAvailability(props.memberId);
  if (currentAvailability === undefined) return <NotLoaded {...read} />;
  return <AvailabilityManageForm {...props} availability={currentAvailability} />;
}
