import { StackActions, useNavigation } from '@react-navigation/native';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { MainNavigatorRoute } from '@/routes/main';
import { useSayCreated } from '@/ui/form/useSayCreated';

/** Says that a shift is there as the person has created it before they went on with its form, and opens it. */
export function useShowCreated() {
  const navigation = useNavigation();
  const sayCreated = useSayCreated();
  return ({ _id: eventId, createdAtDateTime }: ScheduleEvent) => {
    // The alert outlives the form, but not the stack in which that lies.
    const stack = navigation.getParent();
    sayCreated(createdAtDateTime, () =>
      stack?.dispatch(StackActions.push(MainNavigatorRoute.EventDetail, { eventId })),
    );
  };
}
