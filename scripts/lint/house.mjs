import { existsSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

/** From the ground up: each may import from its own level and from those above it in this list. */
const LEVELS = [
  ['platform', 'i18n'],
  ['core/http', 'core/startup'],
  ['model', 'core/api', 'core/session', 'core/group'],
  ['ui'],
  ['features'],
  ['core/navigation'],
];
const levelOf = (path) =>
  LEVELS.findIndex((folders) => folders.some((folder) => path.startsWith(`${folder}/`)));
const areaOf = (path) => /^features\/([^/]+)\//.exec(path)?.[1];

/** Why one file of src/ may not import another, if it may not. */
function objection(from, to) {
  if (to === 'core/navigation/routes') return undefined;
  if (levelOf(to) > levelOf(from) && levelOf(from) >= 0)
    return `${dirname(from)} lies below ${dirname(to)} and does not import from it.`;
  if (areaOf(from) && areaOf(to) && areaOf(from) !== areaOf(to) && to.endsWith('Screen'))
    return 'A feature does not import the screens of another: navigate to them.';
}

const layers = {
  create({ cwd, filename, report }) {
    const src = join(cwd, 'src');
    const from = relative(src, filename);
    if (from.startsWith('..')) return {};

    const check = ({ source }) => {
      if (typeof source?.value !== 'string') return;
      const path = source.value;
      const isOurs = path.startsWith('@/') || path.startsWith('.');
      const to = path.startsWith('@/')
        ? path.slice(2)
        : relative(src, join(dirname(filename), path));
      const message = isOurs && objection(from, to);
      if (message) report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

const twins = {
  create: ({ filename, report }) => ({
    Program(node) {
      const phone = filename.replace(/\.web\.tsx$/, '.ts');
      if (phone !== filename && existsSync(phone))
        report({
          node,
          message: 'The bundler takes the phone’s file, which ends in .ts: name both .tsx.',
        });
    },
  }),
};

export default { meta: { name: 'house' }, rules: { layers, twins } };
