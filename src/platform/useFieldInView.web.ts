/** Browsers do it by themselves. */
export const useFieldInView = (): object => ({});
