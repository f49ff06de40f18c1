import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { basename, join } from 'node:path';
import subsetFont from 'subset-font';
import { iconFonts, textFonts } from './fontFiles.js';

/** What the browser fetches beside the app's code: public/ with the fonts, and the style of maps. */
export const PUBLIC_FOLDER = 'dist/public';
const fonts = join(PUBLIC_FOLDER, 'fonts');
/** Where the bundler finds the characters of the icons. */
const GLYPHS_FOLDER = 'dist/glyphs';

/** The first screen is drawn with these: fetched later, they would make its texts jump. */
const FIRST = [
  'Inter-Regular-latin',
  'Inter-SemiBold-latin',
  'Inter-Bold-latin',
  'Poppins-Bold-latin',
  'MaterialDesignIcons',
];

// French and Spanish need the first range only, names from elsewhere now and then the second.
const ranges = {
  latin:
    'U+20-7E, U+A0-FF, U+152-153, U+178, U+2013-2014, U+2018-201E, U+2022, U+2026, U+202F, U+2039-203A, U+20AC, U+2122, U+2212',
  'latin-ext': 'U+100-151, U+154-177, U+179-24F, U+1E00-1EFF',
};

const characters = (range) =>
  range
    .split(', ')
    .flatMap((part) => {
      const [first, last = first] = part
        .slice(2)
        .split('-')
        .map((hex) => parseInt(hex, 16));
      return Array.from({ length: last - first + 1 }, (_, at) => String.fromCodePoint(first + at));
    })
    .join('');

/** The name of the file with the font's characters; it changes with them, so that browsers may keep it. */
async function cut(source, text, name, options) {
  const font = readFileSync(source);
  const hash = createHash('md5')
    .update(font)
    .update(JSON.stringify([text, options]));
  const file = `${name}-${hash.digest('hex')}.woff2`;
  if (!existsSync(join(fonts, file)))
    writeFileSync(
      join(fonts, file),
      await subsetFont(font, text, { targetFormat: 'woff2', ...options }),
    );
  return file;
}

/** Cuts the text fonts by range of characters. */
const cutTextFonts = () =>
  Promise.all(
    textFonts.flatMap(({ family, path }) =>
      Object.entries(ranges).map(async ([part, range]) => {
        const name = `${family}-${part}`;
        const options = { keepFeatures: ['kern', 'tnum'] };
        const file = await cut(path, characters(range), name, options);
        return { name, family, file, rest: `font-display:swap;unicode-range:${range}` };
      }),
    ),
  );

/**
 * Cuts the icon fonts, and their lists of characters, down to the icons that src/ names (whole, as
 * in 'material/close').
 */
async function cutIconFonts() {
  const source = readdirSync('src', { recursive: true })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(join('src', file), 'utf8'))
    .join('\n');
  const named = new Set(source.match(/(?<=['"`])material(-community)?\/[a-z\d-]+(?=['"`])/g));
  const faces = [];

  for (const { set, family, path, codes } of iconFonts) {
    const icons = Object.entries(JSON.parse(readFileSync(codes, 'utf8'))).filter(([icon]) =>
      named.delete(`${set}/${icon}`),
    );
    writeFileSync(join(GLYPHS_FOLDER, basename(codes)), JSON.stringify(Object.fromEntries(icons)));
    const text = String.fromCodePoint(...icons.map(([, code]) => code));
    const file = await cut(path, text, family);
    faces.push({ name: family, family, file, rest: 'font-display:block' });
  }
  if (named.size) throw new Error(`There are no such icons: ${[...named].join(', ')}`);
  return faces;
}

// The wide range of weights keeps the browser from thickening a file that is bold already.
const rule = ({ family, file, rest }) =>
  `@font-face{font-family:${family};src:url(/fonts/${file});font-weight:1 1000;${rest}}`;
/** `platform/fetchFonts` turns it into a preload. */
const later = ({ file }) => `<link rel="later" href="/fonts/${file}" as="font" crossorigin />`;

export async function makePublicFolder() {
  for (const folder of [fonts, GLYPHS_FOLDER]) mkdirSync(folder, { recursive: true });
  const faces = [...(await cutTextFonts()), ...(await cutIconFonts())];
  const files = new Set(faces.map(({ file }) => file));
  for (const file of readdirSync(fonts)) if (!files.has(file)) rmSync(join(fonts, file));

  cpSync('public', PUBLIC_FOLDER, { recursive: true });
  cpSync('node_modules/leaflet/dist/leaflet.css', join(PUBLIC_FOLDER, 'leaflet.css'));
  // In the page itself: the browser would run no script before it had fetched a style sheet.
  const head = [
    ...faces.filter(({ name }) => FIRST.includes(name)).map(later),
    `<style>${faces.map(rule).join('\n')}</style>`,
  ];
  const page = readFileSync('public/index.html', 'utf8');
  writeFileSync(
    join(PUBLIC_FOLDER, 'index.html'),
    page.replace('<!-- fonts -->', head.join('\n    ')),
  );
}
