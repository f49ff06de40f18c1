/** How wide a page may get: on phones and tablets it fills the window. */
export const pageWidth: number | undefined = undefined;
