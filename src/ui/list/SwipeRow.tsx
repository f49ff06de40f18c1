import type { ReactNode } from 'react';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { type SwipeAction, SwipeButton } from './SwipeButton';

interface Props extends SwipeAction {
  children: ReactNode;
}

/** A row with an action behind it, which a swipe to the left uncovers. */
export const SwipeRow = ({ children, onPress, ...action }: Props) => (
  <Swipeable
    overshootRight={false}
    renderRightActions={(_progress, _translation, { close }) => (
      <SwipeButton
        {...action}
        onPress={() => {
          close();
          onPress();
        }}
      />
    )}
  >
    {children}
  </Swipeable>
);
