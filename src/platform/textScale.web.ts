/** How much larger than usual the reader wants texts, after the browser's font size setting. */
export const textScale = parseFloat(getComputedStyle(document.documentElement).fontSize) / 16 || 1;
