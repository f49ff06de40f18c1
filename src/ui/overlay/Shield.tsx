import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** How long after something has opened a press may still be meant for what was there before. */
const SETTLING_TIME = 400;

/** Lies over what has just opened or changed, and takes the second press of a double one. */
export function Shield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} />;
}
