export enum EventType {
  Shift = 1,
  Replacement,
}

export enum EventState {
  Replacement,
  Swap,
  Assigned,
  Open,
}
