import { openOutside } from '@/platform/openOutside';
import { theme } from './theme';

const style = { color: theme.colors.primary[500], textDecorationLine: 'underline' } as const;

function openPage(text: string) {
  const address = /^https?:/i.test(text) ? text : `https://${text}`;
  // What the text has encoded already stays as it is.
  return openOutside(encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%'));
}

/** How texts show the links found in them, and what a press on one does. */
export const PARSE_PATTERNS = [
  { kind: 'url', style, onPress: openPage },
  { kind: 'phone', style, onPress: (text: string) => openOutside(`tel:${text}`) },
  { kind: 'email', style, onPress: (text: string) => openOutside(`mailto:${text}`) },
] as const;
