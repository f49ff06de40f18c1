import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { MainNavigatorRoute } from '@/routes/main';
import { useDialogsContext } from '@/http/DialogsContext';

type Outcome = 'swapCompleted' | 'waitingApproval' | 'waitingFinalChoice';

/** Says what has come of an answer, over whatever the person sees next. */
export function useTellOutcome() {
  const { t } = useTranslation();
  const { alert } = useDialogsContext();
  const navigation = useNavigation();
  return (outcome: Outcome, { name, eventId }: { name?: string; eventId?: string } = {}) => {
    // The alert outlives the screen, but not the stack in which that lies.
    const stack = navigation.getParent();
    const open = () =>
      stack?.dispatch(StackActions.push(MainNavigatorRoute.EventDetail, { eventId }));
    alert(eventId ? open : undefined, {
      title: t(`event:swap.${outcome}DialogTitle`),
      message: t(`event:swap.${outcome}DialogContent`, { name }),
      okLabel: t(`event:swap.${outcome}DialogButton`),
      variant: outcome === 'swapCompleted' ? 'success' : 'warning',
    });
  };
}
