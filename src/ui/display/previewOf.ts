/** How a message begins, for the few lines that a list has for it: empty ones would hide the rest. */
export const previewOf = (text: string): string => text.trim().replace(/\s+/g, ' ');
