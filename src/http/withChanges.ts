/** A copy of a record with other values, which still works out all the rest by itself. */
export const withChanges = <T extends object, Name extends keyof T>(
  record: T,
  changes: Partial<Pick<T, Name>>,
): T => Object.assign(Object.create(Object.getPrototypeOf(record) as object) as T, record, changes);
