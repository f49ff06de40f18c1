/** A phone reads texts out in its own language. */
export const setPageLanguage = (_language: string): void => undefined;
