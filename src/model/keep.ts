/**
 * Keeps what a getter worked out on the record itself, for a list that reads it again and again.
 * Neither copies of the record nor its JSON carry it along.
 */
export function keep<T>(record: object, getter: string, value: T): T {
  Object.defineProperty(record, getter, { value, configurable: true });
  return value;
}
