/*
 * Checks the small text helpers: cutting, hiding, masking, searching and sorting. All are called
 * directly with literal values, without mocks or a catalogue.
 */
import { formatPostalCode } from './formatPostalCode';
import { formatPhoneNumber, getObfuscatedEmail, normalizePhoneNumber } from './maskContact';
import { searchData, sortData } from '@/model/collections/searchData';
import { truncateString, truncateText } from './truncateString';

// The limit of 10 counts the kept text, not the ellipsis. "hello" and " big" make 9 characters,
// and " world" would make 15. In the middle each side gets 5.
it.each([
  ['right', true, 'hello big ...'],
  ['left', true, '... big world'],
  ['middle', true, 'hello ... world'],
  ['right', false, 'hello big ...'],
  ['left', false, '... big world'],
  ['middle', false, 'hello...world'],
] as const)('cuts a text at the %s, by words: %s', (side, wordBoundary, expected) => {
  expect(truncateString('hello big world', 10, side, '...', wordBoundary)).toBe(expected);
});

// `truncateText` does count its three dots within the limit, so 8 leaves five letters, whereas
// `truncateString` adds its ellipsis on top.
it('cuts within a word only when told to', () => {
  expect(truncateString('hello bigger world', 8)).toBe('hello ...');
  expect(truncateString('hello bigger world', 8, 'right', '…', false)).toBe('hello bi…');
  expect(truncateText('hello world', 8)).toBe('hello...');
  expect(truncateText('hello', 5)).toBe('hello');
});

// A quarter of the name, rounded up, stays visible: 2 of 8 letters, but also the whole of a
// one-letter name. Without a name or a domain nothing is hidden.
it.each([
  ['anna.lee@mail.org', 'an******@mail.org'],
  ['a@mail.org', 'a@mail.org'],
  ['@mail.org', '@mail.org'],
  ['anna', 'anna'],
])('hides most of %s', (email, expected) => {
  expect(getObfuscatedEmail(email)).toBe(expected);
});

// Seven digits are no full number, so the text is not normalized: its hyphen takes a place in the
// mask, and the last two places stay "#".
it.each([
  ['+1 (514) 555-0123', '5145550123', '(514) 555-0123'],
  ['514.555.0123', '5145550123', '(514) 555-0123'],
  ['555-0123', '555-0123', '(555) -01-23##'],
])('reads the phone number %s', (text, digits, masked) => {
  expect([normalizePhoneNumber(text), formatPhoneNumber(text)]).toEqual([digits, masked]);
});

it('lays a postal code into its country’s form', () => {
  expect(['h2x1y4', 'H2X 1Y4'].map((code) => formatPostalCode(code))).toEqual([
    'H2X 1Y4',
    'H2X 1Y4',
  ]);
});

it('searches and sorts lists by paths', () => {
  const people = [
    { name: 'Zoé', address: { number: 12 } },
    { name: 'Émile', address: { number: 7 } },
    { name: 'Adam' },
  ];
  const names = (list: { name: string }[]) => list.map(({ name }) => name);
  // The search ignores case and accents.
  expect(names(searchData(people, ['name', 'address.number'], 'ZOE'))).toEqual(['Zoé']);
  expect(names(searchData(people, ['name', 'address.number'], '7'))).toEqual(['Émile']);
  // Descending order puts "Émile" between the others, so the accented letter sorts as an E and not
  // after Z.
  expect(names(sortData([...people], 'name', -1))).toEqual(['Zoé', 'Émile', 'Adam']);
  expect(names(sortData(people.slice(0, 2), 'address.number'))).toEqual(['Émile', 'Zoé']);
});
