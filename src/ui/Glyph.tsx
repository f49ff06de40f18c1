import { type StyleProp, Text, type TextStyle } from 'react-native';
import community from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
import material from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialIcons.json';

const families = { material: 'MaterialIcons-Regular', 'material-community': 'MaterialDesignIcons' };
const codes: Record<keyof typeof families, Partial<Record<string, number>>> = {
  material,
  'material-community': community,
};

interface Props {
  set: keyof typeof families;
  name: string;
  size: number;
  color: TextStyle['color'];
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A character of an icon font. Of all icons, a build keeps those that src/ names. */
export function Glyph({ set, name, size, color, style, testID }: Props) {
  const code = codes[set][name];
  const glyph = {
    fontFamily: families[set],
    fontSize: size,
    lineHeight: size,
    // What stands beside it stays there when a browser has fetched the font.
    minWidth: size,
    color,
  } as const;
  return (
    <Text
      testID={testID}
      allowFontScaling={false}
      selectable={false}
      aria-hidden
      style={[style, glyph]}
    >
      {code && String.fromCodePoint(code)}
    </Text>
  );
}
