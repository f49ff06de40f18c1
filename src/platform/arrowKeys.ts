/** Phones need nothing of the kind. */
export const passGroups = (): void => undefined;
