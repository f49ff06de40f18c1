import { StackActions, useNavigation } from '@react-navigation/native';
import { useDialogsContext } from '@/http/DialogsContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { MainNavigatorRoute } from '@/routes/main';

/** Says that a shift is there as the person has created it before they went on with its form, and opens it. */
export function useShowCreated() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { alert } = useDialogsContext();
  const { formatDateAndTime } = useLocalization();
  const name = useCurrentMember()?.fullName;
  return ({ _id: eventId, createdAtDateTime }: ScheduleEvent) => {
    // The alert outlives the form, but not the stack in which that lies.
    const stack = navigation.getParent();
    const open = () =>
      stack?.dispatch(StackActions.push(MainNavigatorRoute.EventDetail, { eventId }));
    alert(open, {
      message: t('event:detail.createdBy', {
        name,
        date: formatDateAndTime(createdAtDateTime),
      }),
      variant: 'warning',
    });
  };
}
