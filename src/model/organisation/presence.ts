/**
 * Tells missing values from present ones: 0, '' and false count as present.
 */
export const isNullOrUndefined = (value: unknown): value is null | undefined => value == null;

export const isNotNullOrUndefined = <T>(value: T): value is NonNullable<T> => value != null;
