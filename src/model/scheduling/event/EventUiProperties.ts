/*
 * Describes how a shift is drawn: texts, icons, colours and border. The two icon enums are
 * borrowed from the notification model; they are imported as types for use below and exported
 * again separately, because `export ... from` creates no local name.
 */
import type {
  NotificationEffect as EventIconEffect,
  NotificationIcon as EventIcon,
} from '@/model/organisation/NotificationLevel';
import type { EventText } from './EventText';

export {
  NotificationEffect as EventIconEffect,
  NotificationIcon as EventIcon,
} from '@/model/organisation/NotificationLevel';

/** As 0xRRGGBB. */
export enum EventIconColor {
  BLUE = 0x38bdf8,
  HIGH = 0xd0021b,
  MEDIUM = 0xfc9800,
  LOW = 0x4b96ed,
  SPECIAL = 0x66ad5c,
  /**
   * Shares its number with `SPECIAL`, so the two cannot be told apart, and
   * `EventIconColor[0x66ad5c]` gives "NORMAL".
   */
  NORMAL = SPECIAL,
  GRAY = 0x7a7b84,
  MARKET = 0x27c5cf,
}

export enum EventBorder {
  DASHED = 'DASHED',
  NORMAL = 'NORMAL',
}

export enum EventBackground {
  SKILL_COLOR = 'SKILL_COLOR',
  WHITE = 'WHITE',
  GRAYED = 'GRAYED',
  TRANSPARENT = 'TRANSPARENT',
}

/** How the service wants the shift drawn for the member who asks. Colours are 0xRRGGBB. */
export type EventUiProperties = {
  text?: EventText;
  args?: { name: string };
  /**
   * 0 is black, so test for undefined rather than for a falsy value.
   */
  textColor?: number;
  /** The line about the job portal. */
  marketText?: EventText;
  marketTextColor?: number;
  icon?: EventIcon;
  iconColor?: number;
  iconEffect?: EventIconEffect;
  marketIcon?: EventIcon;
  marketIconColor?: number;
  secondaryIcon?: EventIcon;
  secondaryIconColor?: number;
  secondaryIconEffect?: EventIconEffect;
  border?: EventBorder;
};
