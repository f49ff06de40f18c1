import {
  type NavigationAction,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';

/** Goes with the closing of a screen that is done, and tells it from a way back that somebody takes. */
const DONE = { count: 1 };

export const isClosing = ({ payload }: NavigationAction): boolean => payload === DONE;

/**
 * For a screen that is done, or that somebody `leaves`. It closes that screen, though another one may have
 * opened above it meanwhile, and does nothing once it is gone. A stack closes with its first screen, or
 * when it is asked for.
 */
export function useCloseScreen(what: 'screen' | 'stack' = 'screen', leaves = false): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const ownKey = use(NavigationRouteContext)?.key;
  return () => {
    const place = navigation.getState().routes.findIndex(({ key }) => key === ownKey);
    const closing = place > 0 && what === 'screen' ? navigation : navigation.getParent();
    // Tabs stay.
    if (place < 0 || closing?.getState().type !== 'stack') return;
    // Without a target the stack would close its last screen, not the one that asks.
    closing.dispatch(({ key: target }) => ({
      ...StackActions.pop(),
      ...(!leaves && { payload: DONE }),
      target,
    }));
  };
}
