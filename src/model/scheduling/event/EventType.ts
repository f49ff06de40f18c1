export enum EventType {
  Shift = 1,
  Replacement,
}
