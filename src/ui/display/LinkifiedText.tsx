import type { StyleProp, TextStyle } from 'react-native';
import { pressByKey } from '@/platform/pressByKey';
import { PARSE_PATTERNS } from '../parsePatterns';
import { Text } from '../Text';
import { findLinks } from './findLinks';

interface Props {
  children?: string;
  style?: StyleProp<TextStyle>;
}

/** A text whose web addresses, phone numbers and e-mail addresses are links. */
export const LinkifiedText = ({ children = '', style }: Props) => (
  <Text style={style}>
    {findLinks(children).map(({ text, kind }, index) => {
      const link = PARSE_PATTERNS.find((pattern) => pattern.kind === kind);
      if (!link) return text;
      const open = () => void link.onPress(text);
      return (
        <Text
          key={`${index} ${text}`}
          role="link"
          style={link.style}
          onPress={open}
          {...pressByKey('Enter', open)}
        >
          {text}
        </Text>
      );
    })}
  </Text>
);
