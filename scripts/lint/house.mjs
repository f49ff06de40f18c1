/*
 * Three lint rules guard the app's source. One holds the imports of src/ to an order of layers and
 * features, one finds a web file whose phone twin has another ending, and one finds a hook called
 * inside the arguments of a method. Each `create` returns visitors that report the node at fault.
 * The rule on imports turns both ends into paths relative to src/ and lets `objection` choose the
 * message, with `needs` as its memory between files.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';

/** The folders of src/ from the ground up: each imports from itself and from those before it. */
const LAYERS = [
  'platform',
  'i18n',
  'startup',
  'http',
  'model',
  'session',
  'routes',
  'ui',
  'features',
  'app',
];
/**
 * From 'http' (3) to 'ui' (7) is refused, the other way passes. A folder that is not in the list
 * gives -1, so importing from it is never upwards.
 */
const layerOf = (path) => LAYERS.indexOf(path.split('/')[0]);
/**
 * 'features/chat/Room' gives 'chat'; a path outside the features gives undefined, which the checks
 * below rely on.
 */
const areaOf = (path) => /^features\/([^/]+)\//.exec(path)?.[1];

/**
 * Filled at the first question and kept while the module is loaded, since it takes reading every
 * feature.
 */
let needs;
/** Whether anything in one feature imports from another. */
function doesNeed(src, one, other) {
  if (!needs) {
    needs = new Set();
    for (const path of readdirSync(join(src, 'features'), { recursive: true })) {
      if (!/\.tsx?$/.test(path)) continue;
      const text = readFileSync(join(src, 'features', path), 'utf8');
      // An entry 'chat members' means that chat imports from members. Only single-quoted paths
      // that begin with @/features/ count.
      for (const [, area] of text.matchAll(/'@\/features\/([^/]+)\//g))
        needs.add(`${path.split(sep)[0]} ${area}`);
    }
  }
  return needs.has(`${one} ${other}`);
}

/** Why one file of src/ may not import another, if it may not. */
function objection(src, from, to) {
  if (layerOf(to) > layerOf(from))
    return `${dirname(from)} lies below ${dirname(to)} and does not import from it.`;
  if (areaOf(from) && areaOf(to) && areaOf(from) !== areaOf(to) && to.endsWith('Screen'))
    return 'A feature does not import the screens of another: navigate to them.';
  if (areaOf(to) === 'home' && areaOf(from) && areaOf(from) !== 'home')
    return 'The home tabs show what the other features have, and those do without them.';
  // The areas are asked for in reverse: if chat now imports from members, this looks for 'members
  // chat', which would close a circle. It stands last because it may have to read the files.
  if (areaOf(to) && areaOf(from) !== areaOf(to) && doesNeed(src, areaOf(to), areaOf(from)))
    return `${areaOf(to)} imports from ${areaOf(from)} already: what both need stands in one of them, or below.`;
}

const layers = {
  create({ cwd, filename, report }) {
    const src = join(cwd, 'src');
    const from = relative(src, filename);
    if (from.startsWith('..')) return {};

    const check = ({ source }) => {
      // An export without `from` has no source, and a computed import() has no plain text to
      // judge.
      if (typeof source?.value !== 'string') return;
      const path = source.value;
      const isOurs = path.startsWith('@/') || path.startsWith('.');
      // Both spellings end alike: '@/ui/Button', and './Button' written in src/ui/, become
      // 'ui/Button'.
      const to = path.startsWith('@/')
        ? path.slice(2)
        : relative(src, join(dirname(filename), path));
      const message = isOurs && objection(src, from, to);
      if (message) report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      TSImportType: check,
      CallExpression: ({ callee, arguments: [source] }) =>
        callee.name === 'require' && check({ source }),
    };
  },
};

const twins = {
  create: ({ filename, report }) => ({
    Program(node) {
      // A name without the ending .web.tsx comes back unchanged, which the next line takes as
      // nothing to check.
      const phone = filename.replace(/\.web\.tsx$/, '.ts');
      if (phone !== filename && existsSync(phone))
        report({
          node,
          message: 'The bundler takes the phone’s file, which ends in .ts: name both .tsx.',
        });
    },
  }),
};

/**
 * Climbs from a property to what it is read from, so `useTheme().colors.text` counts as well as
 * `useTheme()`.
 */
const isHookCall = (node) =>
  node?.type === 'CallExpression'
    ? /^use([A-Z]|$)/.test(node.callee.name)
    : node?.type === 'MemberExpression' && isHookCall(node.object);

const hookLines = {
  create: ({ report }) => ({
    CallExpression({ callee, arguments: given }) {
      // `list.filter(useFilter())` is found; `format(useLocale())` is not, as its callee is no
      // member of anything.
      const node = callee.type === 'MemberExpression' && given.find(isHookCall);
      const message =
        'The React Compiler does not remember what a method makes of a hook called in between: call the hook first.';
      if (node) report({ node, message });
    },
  }),
};

export default { meta: { name: 'house' }, rules: { 'hook-lines': hookLines, layers, twins } };
