/** The parameters that a screen takes itself, beside those that name a screen inside it. */
type Own<Params> = Exclude<Params, { screen: unknown } | { state: unknown }>;

/** The screens that can be opened inside a screen with these parameters. */
type Inside<Params> = Params extends { screen: string; params?: unknown }
  ? OpenScreen<Params['screen'], Params['params']>
  : never;

type OpenScreen<Name extends string, Params> =
  | (undefined extends Params
      ? { name: Name; params?: Own<Params>; state?: undefined }
      : { name: Name; params: Own<Params>; state?: undefined })
  | { name: Name; params?: undefined; state: { routes: Inside<Params>[] } };

/** An open screen of a stack with these parameters, perhaps with those open inside it. */
export type ScreenIn<Params> = {
  [Name in keyof Params & string]: OpenScreen<Name, Params[Name]>;
}[keyof Params & string];

/** The open screens of a stack from the bottom up: the last one is shown. */
export type StackState<Params> = { routes: ScreenIn<Params>[] };
