import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

interface Props {
  /** False on a page that has its form only at times. */
  isOpen?: boolean;
}

/**
 * For forms and maps: an iPhone closes a screen when somebody swipes across it, and what lies above the
 * tabs when they pull it down. What they have typed would be gone. Where a form is open, only buttons close.
 */
export function ClosedByButtons({ isOpen = true }: Props) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    for (let around = navigation; around; around = around.getParent())
      around.setOptions({ gestureEnabled: !isOpen });
  }, [navigation, isOpen]);
  return null;
}
