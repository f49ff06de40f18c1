export { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg, SvgXml } from 'react-native-svg';
