export type RRuleWords = {
  /** Sunday first. */
  dayNames: string[];
  monthNames: string[];
  /** From one on. */
  numbers: string[];
  /** What stands for the English words that the rule engine writes. */
  toTextTokens: Readonly<Record<string, string>>;
};

const DAYS = 'sunday monday tuesday wednesday thursday friday saturday';
const MONTHS =
  'january february march april may june july august september october november december';

/** The longest first: an expression takes the first of its words that fits. */
const anyOf = (words: (string | undefined)[]): string =>
  `(?:${words
    .flatMap((word) => word ?? [])
    .sort((a, b) => b.length - a.length)
    .join('|')})`;

const startsWith = (pattern: string) => new RegExp(`^${pattern}`, 'i');

/** The expressions by which the rule engine reads sentences, from the words in which it writes them. */
export function createParserTokens({
  dayNames,
  monthNames,
  numbers,
  toTextTokens,
}: RRuleWords): Record<string, RegExp> {
  const word = (...english: string[]) =>
    startsWith(anyOf(english.map((token) => toTextTokens[token])));
  /** Also in short: "janv", "jan". */
  const names = (keys: string, values: string[]) =>
    Object.fromEntries(
      keys.split(' ').map((key, index) => {
        const name = values[index] ?? '';
        return [key, startsWith(anyOf([name, name.slice(0, 4), name.slice(0, 3)]))];
      }),
    );
  const ordinals = anyOf(['st', 'nd', 'rd', 'th'].map((token) => toTextTokens[token]));
  const and = anyOf([toTextTokens.and, toTextTokens.or]);
  return {
    SKIP: /^[ \r\n\t]+|^\.$/,
    number: /^[1-9][0-9]*/,
    numberAsText: startsWith(anyOf(numbers)),
    every: word('every'),
    'day(s)': word('day', 'days'),
    'weekday(s)': word('weekday', 'weekdays'),
    'week(s)': word('week', 'weeks'),
    'hour(s)': word('hour', 'hours'),
    'minute(s)': word('minute', 'minutes'),
    'month(s)': word('month', 'months'),
    'year(s)': word('year', 'years'),
    on: word('on', 'in'),
    at: word('at'),
    the: word('the'),
    first: word('first'),
    second: word('second'),
    third: word('third'),
    nth: startsWith(`([1-9][0-9]*)(?:\\.|${ordinals})`),
    last: word('last'),
    for: word('for'),
    'time(s)': word('time', 'times'),
    until: word('until'),
    ...names(DAYS, dayNames),
    ...names(MONTHS, monthNames),
    comma: startsWith(`(?:,\\s*|${and}\\s+)+`),
  };
}
