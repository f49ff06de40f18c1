/** Tells the browser's screen reader how to pronounce the page, and its translator to leave it alone. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}
