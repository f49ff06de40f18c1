import type { ReactNode } from 'react';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { EventCardBase } from '../card/EventCardBase';

interface Props {
  event: ScheduleEventWithRelations;
  rightContent?: ReactNode;
}

/** The shift that an invited member offers in exchange. */
export const LinkedEventCard = (props: Props) => (
  <EventCardBase {...props} showDate showSubLocation isVeiled={false} />
);
