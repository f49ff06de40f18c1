/** A phone scales every text by its own setting. */
export const textScale = 1;
