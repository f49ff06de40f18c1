import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

/** Runs when the person comes back to the screen around, or to the app with that screen in front. */
export function useReturn(onReturn: () => void): void {
  const navigation = use(NavigationContext);
  const isAway = useRef(false);

  const leave = useEffectEvent(() => {
    isAway.current = true;
  });
  const comeBack = useEffectEvent(() => {
    if (!isAway.current || navigation?.isFocused() === false) return;
    isAway.current = false;
    onReturn();
  });
  useEffect(() => {
    const app = AppState.addEventListener('change', (state) => {
      if (state === 'active') comeBack();
      else if (state === 'background') leave();
    });
    const stops = [
      navigation?.addListener('blur', () => leave()),
      navigation?.addListener('focus', () => comeBack()),
    ];
    return () => {
      app.remove();
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
}
