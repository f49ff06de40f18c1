import { remember } from '../remember';

export enum Color {
  Primary = '#7F56AC',
  PrimaryDark = '#372e42',
  PrimaryLight = '#a677d9',
  PrimaryLighter = '#f3f3fa',
  DarkerGray = '#545454',
  Gray = '#949ca9',
  DarkGray = '#878da9',
  LightGray = '#EAEBE8',
  Orange = '#EF9C38',
  Blue = '#3BBABB',
  LightBlue = '#B0E0E2',
  TextLightGray = Gray,
  White = '#FFF',
  NotificationPriority = Primary,
  NotificationHigh = '#d0021b',
  LightNotificationHigh = '#F3C1C7',
  NotificationMedium = '#FF9800',
  NotificationLow = '#4B96ED',
  Success = '#66AD5C',
}

/** From 1, the same, to 21, black on white. */
const LEGIBLE_CONTRAST = 4.5;

export const HEX_COLOR_REGEX = /^#([a-f\d]{6}|[a-f\d]{3})$/i;

/** The red, green and blue of 0xRRGGBB. */
const channels = (color: number) => [(color >> 16) & 0xff, (color >> 8) & 0xff, color & 0xff];

export const numberToHexColor = (value: number): string =>
  `#${value.toString(16).padStart(6, '0').toUpperCase()}`;

export const numberToRGBA = (value: number, alpha: number): string =>
  `rgba(${channels(value).join(', ')}, ${alpha})`;

/** `ratio` is the share of the first colour, from 0 to 1. */
export function blend(first: number, second: number, ratio: number): number {
  const other = channels(second);
  return channels(first).reduce(
    (blended, channel, i) =>
      (blended << 8) | ((channel * ratio + (other[i] ?? 0) * (1 - ratio)) & 0xff),
    0,
  );
}

function parseHexColor(text: string): number {
  const digits = text.slice(1);
  return parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}

/** `mixColors(color, '#FFF', 85)` is 85 % white and 15 % of the colour. Both are "#RRGGBB" or "#RGB". */
export function mixColors(color: string, other: string, percentOfOther: number): string {
  const mixedIn = channels(parseHexColor(other));
  return numberToHexColor(
    channels(parseHexColor(color)).reduce((mixed, channel, i) => {
      const sum = channel * (100 - percentOfOther) + (mixedIn[i] ?? 0) * percentOfOther;
      return (mixed << 8) | Math.round(sum / 100);
    }, 0),
  );
}

/** How bright a colour looks, from 0 to 1. */
const getLuminance = (color: string): number =>
  channels(parseHexColor(color)).reduce((sum, channel, i) => {
    const share = channel / 255;
    const light = share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    return sum + light * ([0.2126, 0.7152, 0.0722][i] ?? 0);
  }, 0);

/** The colour for a text on a light ground: as dark as it must be to be read there, in the same hue. */
export const makeLegible = remember((color: string, ground: string): string => {
  const brightest = (getLuminance(ground) + 0.05) / LEGIBLE_CONTRAST - 0.05;
  let legible = color;
  for (let black = 5; getLuminance(legible) > brightest && black <= 100; black += 5)
    legible = mixColors(color, '#000', black);
  return legible;
});

export const isLightColor = (color: string): boolean => color.includes('feeb9a');
