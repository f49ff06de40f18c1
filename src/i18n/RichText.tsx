import { cloneElement, type ReactElement } from 'react';
import { fillPlaceholders, type TextValues } from './fillPlaceholders';
import { i18n } from './i18n';
import type { TextKey } from './TextKey';

interface Props {
  i18nKey: TextKey;
  values?: TextValues;
  /** What draws the words between <Name> and </Name>, by name. */
  tags: Record<string, ReactElement>;
}

/** A text with styled or pressable words, to stand inside one text element. */
export function RichText({ i18nKey, values = {}, tags }: Props) {
  // Cut first and filled afterwards, so that a member named "<Link>x</Link>" makes no link.
  const row = i18n
    .row(i18nKey, values)
    // Some texts have a space on both sides of a tag.
    .replace(/ (<\w+> )|( <\/\w+>) /g, '$1$2');
  const runs = row.matchAll(/<(\w+)>(.*?)<\/\1>|[^<]+|</gs);
  return Array.from(runs, ([run, tag = '', words = run], index) => {
    const text = fillPlaceholders(words, values, i18n.writeNumber);
    const element = tags[tag];
    return element ? cloneElement(element, { key: index }, text) : text;
  });
}
