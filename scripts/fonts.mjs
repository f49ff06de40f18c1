// Cuts the fonts for the browser: texts by range of characters, icons down to those that src/ names
// (whole, as in 'material/close'). Their characters go to src/ui/glyphCodes.json, for phones too.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { iconFonts, textFonts } from './fontFiles.js';

const folder = 'public/fonts';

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

async function cut(source, text, name, options) {
  const font = await subsetFont(readFileSync(source), text, { targetFormat: 'woff2', ...options });
  writeFileSync(join(folder, `${name}.woff2`), font);
}

// The wide range of weights keeps the browser from thickening a file that is bold already.
const face = (family, name, rest) =>
  `@font-face{font-family:${family};src:url(/fonts/${name}.woff2);font-weight:1 1000;${rest}}`;

mkdirSync(folder, { recursive: true });
const faces = [];

for (const { family, path } of textFonts) {
  for (const [part, range] of Object.entries(ranges)) {
    const name = `${family}-${part}`;
    await cut(path, characters(range), name, { keepFeatures: ['kern', 'tnum'] });
    faces.push(face(family, name, `font-display:swap;unicode-range:${range}`));
  }
}

const source = readdirSync('src', { recursive: true })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .map((file) => readFileSync(join('src', file), 'utf8'))
  .join('\n');
const named = new Set(source.match(/(?<=['"`])material(-community)?\/[a-z\d-]+(?=['"`])/g));
const used = {};

for (const { set, family, path, codes } of iconFonts) {
  const icons = Object.entries(JSON.parse(readFileSync(codes, 'utf8'))).filter(([icon]) =>
    named.delete(`${set}/${icon}`),
  );
  for (const [icon, code] of icons) used[`${set}/${icon}`] = code;
  await cut(path, String.fromCodePoint(...icons.map(([, code]) => code)), family);
  faces.push(face(family, family, 'font-display:block'));
}
if (named.size) throw new Error(`There are no such icons: ${[...named].join(', ')}`);

writeFileSync(join(folder, 'fonts.css'), faces.join('\n'));
writeFileSync('src/ui/glyphCodes.json', `${JSON.stringify(used, null, 2)}\n`);
