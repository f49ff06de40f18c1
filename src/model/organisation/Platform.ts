export enum Platform {
  IOS = 'ios',
  ANDROID = 'android',
  WEB = 'web',
}

/** The product that a request declares to come from. */
export enum PlatformOrigin {
  TANDRO = 'TANDRO',
  KESPO = 'KESPO',
  MARKETPLACE = 'MARKETPLACE',
  PUNCH = 'PUNCH',
}
