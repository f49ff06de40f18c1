export { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg, SvgXml } from 'react-native-svg';
