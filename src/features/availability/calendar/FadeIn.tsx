import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';

/** Comes up softly when it is first shown. */
export function FadeIn({ style, ...view }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.timing(opacity, {
      toValue: 1,
      duration: 450,
      useNativeDriver: nativeDriver,
    });
    motion.start();
    return () => motion.stop();
  }, [opacity]);
  return <Animated.View {...view} style={[style, { opacity }]} />;
}
