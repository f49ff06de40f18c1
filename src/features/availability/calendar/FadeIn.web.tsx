import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** The browser fades by itself; a script would do it for every day of a month, frame by frame. */
export const FadeIn = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[style, styles.fading]} />
);

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: '450ms',
  } as ViewStyle,
});
