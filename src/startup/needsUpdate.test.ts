import { needsUpdate } from './needsUpdate';

it.each([
  ['2.9.9', '3.0.0', true],
  ['2.9.0', '2.10.0', true],
  ['4.2.9 (523)', '4.3.0', true],
  ['4.3.0', '4.3.0', false],
  ['12.3.4', '9.0.0', false],
  ['1.0.0', '2.1', false],
  ['1.0.0', '', false],
  [undefined, '2.0.0', false],
])('version %s, with %s asked for: %s', (appVersion, version, expected) => {
  expect(needsUpdate(appVersion, version)).toBe(expected);
});
