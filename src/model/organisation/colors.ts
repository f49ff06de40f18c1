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

export const isLightColor = (color: string): boolean => color.includes('feeb9a');
