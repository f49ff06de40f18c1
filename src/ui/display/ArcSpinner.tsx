import { useEffect, useId, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import { theme } from '../theme';

interface Props {
  spinnerColor?: string;
  /** In units of a 512-unit box. */
  arcStrokeWidth?: number;
}

/** An arc that fills its parent, and turns. */
export function ArcSpinner({
  spinnerColor = theme.colors.primary[400],
  arcStrokeWidth = 24,
}: Props) {
  const gradient = useId();
  const [turn] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    spin.start();
    return () => spin.reset();
  }, [turn, isStill]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const radius = 256 - arcStrokeWidth / 2;
  const at = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return `${Math.round(256 + radius * Math.cos(angle))} ${Math.round(256 + radius * Math.sin(angle))}`;
  };
  return (
    <Animated.View style={[styles.fill, { transform: [{ rotate }] }]}>
      <Svg width="100%" height="100%" viewBox="0 0 512 512">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1" gradientTransform="rotate(20)">
            <Stop offset="0" stopColor={spinnerColor} stopOpacity={1} />
            <Stop offset="0.5" stopColor={spinnerColor} stopOpacity={0.5} />
            <Stop offset="0.75" stopColor={spinnerColor} stopOpacity={0.3} />
          </LinearGradient>
        </Defs>
        <Path
          d={`M${at(-90)} A${radius} ${radius} 0 0 1 ${at(30)}`}
          fill="none"
          stroke={`url(#${gradient})`}
          strokeWidth={arcStrokeWidth}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
