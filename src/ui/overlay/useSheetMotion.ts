import { useRef, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  useWindowDimensions,
} from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';

/** Slides a sheet in as soon as its height is known, and lets it be dragged down to close it. */
export function useSheetMotion(onDismiss?: () => void) {
  const { height } = useWindowDimensions();
  const [translateY] = useState(() => new Animated.Value(height));
  const panelHeight = useRef(0);
  const touch = useRef({ y: 0, time: 0 });

  const slideTo = (toValue: number) =>
    Animated.timing(translateY, {
      toValue,
      duration: 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });

  const onLayout = async ({ nativeEvent }: LayoutChangeEvent) => {
    const shown = panelHeight.current > 0;
    panelHeight.current = nativeEvent.layout.height;
    if (shown) return;
    const still = await AccessibilityInfo.isReduceMotionEnabled();
    translateY.setValue(still ? 0 : panelHeight.current);
    slideTo(0).start();
  };

  const way = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - touch.current.y;
  const dragHandlers = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      touch.current = { y: nativeEvent.pageY, time: nativeEvent.timestamp };
    },
    onResponderMove: (event: GestureResponderEvent) => translateY.setValue(Math.max(0, way(event))),
    onResponderRelease: (event: GestureResponderEvent) => {
      const speed = way(event) / (event.nativeEvent.timestamp - touch.current.time);
      const down = way(event) > panelHeight.current / 3 || speed > 0.5;
      if (down && onDismiss) slideTo(panelHeight.current).start(onDismiss);
      else slideTo(0).start();
    },
    onResponderTerminate: () => slideTo(0).start(),
  };

  return { translateY, onLayout, dragHandlers };
}
