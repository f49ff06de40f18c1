/** A browser gives its camera's photo to a page that is still there. */
export const rescuePhoto = async (): Promise<void> => undefined;
