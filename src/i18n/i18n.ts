import { deviceLocale } from '@/platform/deviceLocale';
import { fillPlaceholders, type TextValues } from './fillPlaceholders';
import { parseToSuffixPluralFormat, type BundleTable } from './sharedBundle';
import start from './locales/en/start';
import type { TextKey } from './TextKey';

export const defaultNS = 'common';

/** Each language's texts. Only English, which stands in for gaps, and the device's language are loaded. */
export const supportedLanguages = {
  en: async () => ({ default: start }),
  fr: () => import('./locales/fr'),
  es: () => import('./locales/es'),
};

export type Language = keyof typeof supportedLanguages;

let language: Language = 'en';
const texts: Partial<Record<Language, BundleTable>> = {};

const isPlural = (of: Language, count: number) =>
  of === 'fr' ? Math.abs(count) > 1 : Math.abs(count) !== 1;

function find(path: string[], of: Language): string | undefined {
  let row: BundleTable | string | undefined = texts[of];
  for (const key of path)
    row = typeof row === 'object' && Object.hasOwn(row, key) ? row[key] : undefined;
  return typeof row === 'string' ? row : undefined;
}

const pathOf = (key: string): string[] =>
  (key.includes(':') ? key : `${defaultNS}:${key}`).split(/[:.]/);

export const i18n = {
  /** The language of the texts, the same for the whole run. */
  get language(): Language {
    return language;
  },

  /** The text of a key, in English where the language lacks it. */
  t: (key: TextKey, values: TextValues = {}): string =>
    fillPlaceholders(i18n.row(key, values), values, i18n.writeNumber),

  /** Whether there are words for it: the service may name what is newer than this app. */
  has: (key: string): key is TextKey => find(pathOf(key), 'en') !== undefined,

  /** With the decimal sign of the language: "37,5" in French. */
  writeNumber(value: number, decimals?: number): string {
    const text = decimals === undefined ? String(value) : value.toFixed(decimals);
    return language === 'en' ? text : text.replace('.', ',');
  },

  /** The text as it is written, with its placeholders. */
  row(key: TextKey, { count }: TextValues): string {
    const path = pathOf(key);
    for (const of of new Set<Language>([language, 'en'])) {
      const plural =
        typeof count === 'number' && isPlural(of, count)
          ? find([...path.slice(0, -1), `${path.at(-1)}_plural`], of)
          : undefined;
      const row = plural ?? find(path, of);
      if (row !== undefined) return row;
    }
    return path.slice(1).join('.');
  },
};

const isSupported = (code: string): code is Language => Object.hasOwn(supportedLanguages, code);

async function load(code: Language) {
  const { shared, ...tables } = (await supportedLanguages[code]()).default;
  texts[code] = { ...texts[code], ...tables, shared: parseToSuffixPluralFormat(shared) };
}

/** Loads the texts that the first screen needs, for the device's locale; every lookup is synchronous. */
export async function openI18n(locale = deviceLocale()): Promise<void> {
  const [prefix = ''] = locale.split(/[-_]/);
  const chosen = isSupported(prefix) ? prefix : 'en';
  await Promise.all([...new Set<Language>(['en', chosen])].map(load));
  language = chosen;
}

/** Loads the others, before anything is drawn that needs them. */
export async function loadOtherTexts(): Promise<void> {
  const company = await import('./locales/en/company');
  texts.en = { ...texts.en, ...company.default };
}

/** All texts at once. */
export async function startI18n(locale?: string): Promise<void> {
  await Promise.all([openI18n(locale), loadOtherTexts()]);
}
