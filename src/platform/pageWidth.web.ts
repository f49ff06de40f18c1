/** As `public/index.html` says of all that stands in no overlay. */
export const pageWidth = 600;
