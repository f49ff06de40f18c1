/*
 * Pins down the colour arithmetic with exact results, including how fractions of a channel are
 * rounded.
 */
import { blend, Color, HEX_COLOR_REGEX, makeLegible, mixColors, numberToRGBA } from './colors';

it('takes colours apart and puts them together by channel', () => {
  expect(numberToRGBA(0x7f56ac, 0.5)).toBe('rgba(127, 86, 172, 0.5)');
  // blend cuts fractions off: red is 255 * 0.25 = 63.75, kept as 63 or 3f.
  expect(blend(0xff0000, 0x0000ff, 0.25)).toBe(0x3f00bf);
});

// mixColors rounds instead: 85 % white on black is 216.75, which becomes 217 or D9.
it.each([
  ['#FFFFFF', '#FFF', 90, '#FFFFFF'],
  ['#000000', '#FFF', 85, '#D9D9D9'],
  ['#7F56AC', '#EAEBE8', 0, '#7F56AC'],
  ['#ff0000', '#0000ff', 80, '#3300CC'],
])('mixes %s with %s at %s %%', (color, other, percent, expected) => {
  expect(mixColors(color, other, percent)).toBe(expected);
});

// The first grey already has enough contrast and stays as it is; the second needs one step of 5 %
// black, taking 119 to 113, or 71.
it.each([
  ['#767676', '#FFFFFF', '#767676'],
  ['#777777', '#FFFFFF', '#717171'],
  ['#FACC15', '#FFFFFF', '#8A700C'],
  ['#FACC15', '#D9D9D9', '#715C09'],
])('writes %s on %s in %s', (color, ground, expected) => {
  expect(makeLegible(color, ground)).toBe(expected);
});

it('recognises colours of three and six digits only', () => {
  const texts = [Color.White, Color.TextLightGray, '#12', '#1234', '#12345g', '7F56AC', '#7F56AC '];
  expect(texts.filter((text) => HEX_COLOR_REGEX.test(text))).toEqual(['#FFF', '#949ca9']);
});
