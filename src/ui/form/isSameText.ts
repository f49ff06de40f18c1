/** Whether a text says what somebody has typed: keyboards put a space behind a word, services take it away. */
export const isSameText = (text = '', typed = ''): boolean => text.trim() === typed.trim();
