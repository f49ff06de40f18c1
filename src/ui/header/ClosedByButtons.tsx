import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/**
 * For forms: an iPhone closes what lies above the tabs when somebody pulls it down, and what they have
 * typed would be gone. Where a form has been open, only buttons do.
 */
export function ClosedByButtons() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    let outermost = navigation;
    for (let around = navigation.getParent(); around; around = around.getParent())
      outermost = around;
    outermost.setOptions({ gestureEnabled: false });
  }, [navigation]);
  return null;
}
