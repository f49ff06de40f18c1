import { useRef } from 'react';
import { type LayoutChangeEvent, type ScrollView, TextInput, type View } from 'react-native';

/** Below a field stands its message. */
const ROOM_BELOW = 32;

/** For a scroll view that gives way to the keyboard: the field in use stays in view. */
export function useFieldInView() {
  const ref = useRef<ScrollView>(null);
  const innerViewRef = useRef<View>(null as never);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const field = TextInput.State.currentlyFocusedInput();
    // One that stands elsewhere has no place in it.
    field?.measureLayout(innerViewRef.current, (_x, y, _width, height) => {
      const bottom = y + height + ROOM_BELOW;
      ref.current?.scrollTo({
        y: Math.max(0, bottom - nativeEvent.layout.height),
        animated: false,
      });
    });
  };
  return { ref, innerViewRef, onLayout };
}
