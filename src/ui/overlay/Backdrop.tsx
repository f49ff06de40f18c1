import { StyleSheet, View } from 'react-native';

interface Props {
  onPress?: () => void;
}

/** Takes the presses beside an overlay's content; neither Tab nor a screen reader stops at it. */
export function Backdrop({ onPress }: Props) {
  return (
    <View
      aria-hidden
      testID="backdrop"
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
    />
  );
}
