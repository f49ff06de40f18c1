import { StackActions, useNavigation } from '@react-navigation/native';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { MainNavigatorRoute } from '@/routes/main';

/** Says that a shift is there as it was before the person went on with its form, and opens it. */
export function useShowCreated() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { alert } = useDialogsContext();
  const { formatDateAndTime } = useLocalization();
  return ({ _id: eventId, createdByMember, createdAtDateTime }: ScheduleEventWithRelations) => {
    // The alert outlives the form, but not the stack in which that lies.
    const stack = navigation.getParent();
    const open = () =>
      stack?.dispatch(StackActions.push(MainNavigatorRoute.EventDetail, { eventId }));
    alert(open, {
      message: t('event:detail.createdBy', {
        name: createdByMember?.fullName,
        date: formatDateAndTime(createdAtDateTime),
      }),
      variant: 'warning',
    });
  };
}
