/** Each matches one character of a set, in an expression with the flag "u". */
export enum UnicodeCharacterSet {
  DirectionControl = '[\\u200E\\u200F\\u202A-\\u202E]',
  /** Everything that may stand for a minus. */
  Negative = '[\\u002D\\u058A\\u05BE\\u1806\\u2010-\\u2015\\u2212\\u2796\\u2E3A\\u2E3B\\uFE58\\uFE63\\uFF0D]',
  Punctuation = '\\p{P}',
  Latin = '\\p{Script=Latin}',
  Han = '\\p{Script=Han}',
  Hangul = '\\p{Script=Hangul}',
  Katakana = '\\p{Script=Katakana}',
  Hiragana = '\\p{Script=Hiragana}',
  Thai = '\\p{Script=Thai}',
}
