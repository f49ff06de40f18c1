import type texts from './locales/en';

type Texts = typeof texts;

type Path<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? Key extends `${string}_icu`
      ? never
      : Key
    : `${Key}.${Path<Table[Key]>}`;
}[keyof Table & string];

/** The key of a text: "login:title", or "cancel" for one of the namespace `common`. */
export type TextKey =
  Path<Texts['common']> | { [Name in keyof Texts]: `${Name}:${Path<Texts[Name]>}` }[keyof Texts];
