type IsWritable<T, K extends keyof T> =
  (<X>() => X extends { [_ in K]: T[K] } ? 1 : 2) extends <X>() => X extends {
    -readonly [_ in K]: T[K];
  }
    ? 1
    : 2
    ? true
    : false;

/** The names of what travels: no methods, and nothing that a class works out itself. */
type DataKey<T> = {
  [K in keyof T & string]-?: T[K] extends (...args: never[]) => unknown
    ? never
    : IsWritable<T, K> extends true
      ? K
      : never;
}[keyof T & string];

/** A record as the JSON that travels: its fields alone. A form travels as it is. */
export type Json<T> = T extends FormData
  ? T
  : T extends readonly (infer Item)[]
    ? Json<Item>[]
    : T extends object
      ? { [K in keyof T as K extends DataKey<T> ? K : never]: Json<T[K]> }
      : T;
