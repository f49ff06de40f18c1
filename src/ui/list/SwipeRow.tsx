import type { ReactNode } from 'react';
import { PanResponder, View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { type SwipeAction, SwipeButton } from './SwipeButton';

interface Props extends SwipeAction {
  children: ReactNode;
}

/** From here on, in points, the row moves: its own swipe begins at 10. */
const MOVED = 12;

// Above the tabs of an iPhone a swipe ends no press, and would open what is swiped as well.
const { panHandlers } = PanResponder.create({
  onMoveShouldSetPanResponderCapture: (_event, { dx }) => Math.abs(dx) > MOVED,
  onShouldBlockNativeResponder: () => false,
});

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
    <View {...panHandlers}>{children}</View>
  </Swipeable>
);
