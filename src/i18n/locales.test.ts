/*
 * Compares the French and Spanish tables with the English one, first by their keys and then by the
 * placeholders and tags inside the texts. Both checks work on the flat list that `rows` makes of a
 * nested table.
 */
import en from './locales/en';
import es from './locales/es';
import fr from './locales/fr';

/**
 * Turns { list: { title: 'A' } } into [['list.title', 'A']]; the path grows by one key and a dot
 * at each level.
 */
const rows = (table: object, path = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, row]: [string, string | object]) =>
    typeof row === 'string' ? [[path + key, row]] : rows(row, `${path}${key}.`),
  );

/** The placeholders and tags of a text; blanks inside the braces do not count. */
const marks = (text = '') =>
  (text.match(/{{[^}]+}}|<\/?\w+>/g) ?? []).map((mark) => mark.replace(/[-\s]/g, '')).toSorted();

const english = new Map(rows(en));

// A listed gap that has since got its text fails as well, because its key then occurs twice.
it.each([
  ['French', fr, ['filters.type']],
  ['Spanish', es, []],
])('%s has the English keys, but for the known gaps', (_language, texts, gaps) => {
  const keys = rows(texts).map(([key]) => key);
  expect([...keys, ...gaps].toSorted()).toEqual([...english.keys()].toSorted());
});

it.each([
  ['French', fr],
  ['Spanish', es],
])('%s texts have the placeholders and tags of the English ones', (_language, texts) => {
  const differing = rows(texts).filter(
    ([key, text]) => marks(text).join() !== marks(english.get(key)).join(),
  );
  expect(differing).toEqual([]);
});
