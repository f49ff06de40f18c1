export enum EventType {
  Shift = 1,
  Replacement,
}

/** What a shift is to the person who looks at it. */
export enum EventState {
  Replacement,
  Swap,
  Assigned,
  Open,
}
