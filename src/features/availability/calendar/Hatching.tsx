import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { theme } from '@/ui/theme';

const HEIGHT = 12;
const STEP = 5;
/** Wider than a day is on any screen; what is too much is cut off. */
const WIDTH = 300;

const stripes = Array.from(
  { length: WIDTH / STEP },
  (_, index) => `M${index * STEP - HEIGHT} ${HEIGHT}l${HEIGHT} ${-HEIGHT}`,
).join('');

/** Fills what is around it with stripes, which nobody needs colours to tell from nothing. */
export const Hatching = () => (
  <Svg width={WIDTH} height={HEIGHT} style={styles.stripes}>
    <Path d={stripes} stroke={theme.colors.grey[600]} strokeWidth={2} />
  </Svg>
);

const styles = StyleSheet.create({
  stripes: { position: 'absolute', top: 0, left: 0, backgroundColor: theme.colors.grey[200] },
});
