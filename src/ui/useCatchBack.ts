import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { isClosing } from './useCloseScreen';

const WAYS_BACK = ['GO_BACK', 'POP'];

/** Where going back must not leave the screen: as long as it is caught, it does something else or nothing. */
export function useCatchBack(isCaught: boolean, onBack?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(isCaught, ({ data: { action } }) => {
    if (WAYS_BACK.includes(action.type) && !isClosing(action)) onBack?.();
    else navigation.dispatch(action);
  });
}
