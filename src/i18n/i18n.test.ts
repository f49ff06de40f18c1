/*
 * Runs the catalogue on the real locale files: choice of language, plurals, English in place of
 * gaps, number signs, forms of key and placeholders. The language and the loaded texts are state
 * of the module, so each group starts the language it needs before its tests run.
 */
import { i18n, startI18n } from './i18n';

// Only the part before the first "-" or "_" counts, and its case matters: "es-419" gives "es", but
// "FR" falls back to English. "constructor" does too, because the lookup accepts own properties
// only.
it.each([
  ['fr-CA', 'fr'],
  ['es_MX', 'es'],
  ['es-419', 'es'],
  ['en', 'en'],
  ['pt-BR', 'en'],
  ['FR', 'en'],
  ['constructor', 'en'],
  ['', 'en'],
])('a device set to "%s" shows %s', async (locale, language) => {
  await startI18n(locale);
  expect(i18n.language).toBe(language);
});

// French is plural only above an absolute count of 1, so 0 and 0.5 are singular there but plural
// in English and Spanish.
describe.each([
  ['en', ['1 day', '0 days', '0.5 days', '1.5 days', '2 days', '-1 day']],
  ['fr', ['1 jour', '0 jour', '0,5 jour', '1,5 jours', '2 jours', '-1 jour']],
  ['es', ['1 día', '0 días', '0,5 días', '1,5 días', '2 días', '-1 día']],
])('in %s', (locale, days) => {
  beforeAll(() => startI18n(locale));

  it('chooses between singular and plural by the count', () => {
    const counts = [1, 0, 0.5, 1.5, 2, -1];
    expect(counts.map((count) => i18n.t('common:formats.date.days', { count }))).toEqual(days);
  });

  // The fallback drops the namespace and joins the rest of the path with dots.
  it('shows the path of a text that no language has', () => {
    // @ts-expect-error -- such a key does not compile
    expect(i18n.t('schedule:settings.unknown', { count: 2 })).toBe('settings.unknown');
    // @ts-expect-error -- the catalogue holds no ICU messages
    expect(i18n.t('shared:formats.duration.days_icu')).toBe('formats.duration.days_icu');
  });
});

describe('in French', () => {
  beforeAll(() => startI18n('fr-CA'));

  it('shows English where French has no text', () => {
    expect(i18n.t('filters:type')).toBe('Type');
  });

  it('writes numbers with a comma, and as many decimals as are asked for', () => {
    expect([i18n.writeNumber(37.5), i18n.writeNumber(18.5, 2)]).toEqual(['37,5', '18,50']);
  });

  it('finds texts by every form of key', () => {
    const status: 'PENDING' | 'PAID' = 'PAID' as 'PENDING' | 'PAID';
    expect(i18n.t(`expenses:list.${status}`)).toBe('Payée');
    // A key without a colon is looked up in the namespace `common`.
    expect(i18n.t('tsl.member_plural')).toBe(i18n.t('common:tsl.member_plural'));
    expect(i18n.t('shared:formats.currency.prefix')).toBe('');
  });
});

describe('placeholders', () => {
  beforeAll(() => startI18n('en'));

  it('take values as they are', () => {
    // The value holds a tag, a placeholder and "$&", which a plain replacement string would
    // expand; the replacer function returns it untouched.
    const memberName = `<b>"Jo" & {{date}}</b> $& $t(common:ok)`;
    expect(i18n.t('chat:info.createdBy', { memberName })).toBe(`Created by ${memberName}`);
    expect(i18n.t('event:detail.createdBy', { name: '{{date}}', date: 'May 2' })).toBe(
      'Created by {{date}} on the May 2',
    );
  });

  it('stay when no value is passed, and show nothing for an empty one', () => {
    expect(i18n.t('common:formats.hourlyMoney.short')).toBe('{{money}}/h');
    // A name passed as undefined is still an own property of the values, so it fills the
    // placeholder with nothing.
    expect(i18n.t('common:formats.hourlyMoney.short', { money: undefined })).toBe('/h');
  });
});
