export const deviceLocale = (): string => navigator.language;

/** Browsers may name no country, or a continent ("es-419"). */
export const deviceRegion = (): string => /-([A-Z]{2})$/.exec(deviceLocale())?.[1] ?? 'CA';
