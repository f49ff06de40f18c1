/** For a sentence that goes on inside another: names of days and months keep their capitals. */
export const toLowerFirstLetter = (text: string): string =>
  text.charAt(0).toLowerCase() + text.slice(1);
