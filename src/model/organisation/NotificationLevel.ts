/** How urgent a counter is: the level's colour, as 0xRRGGBB. */
export enum NotificationLevel {
  HIGH = 0xd0021b,
  MEDIUM = 0xfc9800,
  LOW = 0x4b96ed,
  SPECIAL = 0x66ad5c,
  NORMAL = SPECIAL,
  BLUE = 0x38bdf8,
}

export enum NotificationIcon {
  NONE,
  DOT,
  HAND,
  CLOCK,
  BREAK,
  MANUAL_ENTRY,
  DRAFT,
  CANCELLED,
  ON_CALL,
  PAID_BREAK,
  LOCATION,
  AUTO_PUNCH_OUT,
  AUTO_SCHEDULE,
}

export enum NotificationEffect {
  None,
  Pulsating,
}
