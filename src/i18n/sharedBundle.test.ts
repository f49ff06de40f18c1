/*
 * Feeds one bundle to both parsers and checks that each keeps its own form of plurals and drops
 * the other.
 */
import { parseToICUFormat, parseToSuffixPluralFormat } from './sharedBundle';

const days = '{count, plural, one {# day} other {# days}}';
/**
 * The endings count for whole tables as well as for rows, and in lower case only, so `SWAP_PLURAL`
 * survives both parsers.
 */
const bundle = {
  duration: {
    days: 'days',
    days_icu: days,
    days_one: '{{count}} day',
    days_other: '{{count}} days',
  },
  events: { SWAP_PLURAL: '{{- name}}, {{count}} shifts' },
  group_icu: { text: '{{money}}/h' },
  group_other: { text: 'other' },
};

it('leaves out ICU messages for the catalogue', () => {
  expect(parseToSuffixPluralFormat(bundle)).toEqual({
    duration: { days: 'days', days_one: '{{count}} day', days_other: '{{count}} days' },
    events: { SWAP_PLURAL: '{{- name}}, {{count}} shifts' },
    group_other: { text: 'other' },
  });
});

it('keeps ICU messages in place of plural pairs for an ICU formatter', () => {
  // `days` and `days_icu` both end up under `days`, and the later entry, the ICU message, wins. A
  // table such as `group_icu` keeps its ending.
  expect(parseToICUFormat(bundle)).toEqual({
    duration: { days },
    events: { SWAP_PLURAL: '{- name}, {count} shifts' },
    group_icu: { text: '{money}/h' },
  });
});
