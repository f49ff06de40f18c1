const { splitShared } = require('./splitShared.js');

const PAD = 'x'.repeat(40_000);

/** What each module imports at once and what later, as the bundler hands it over. */
const imports = {
  '/entry': { now: [], late: ['/a', '/b', '/c', '/both'] },
  '/a': { now: ['/ab', '/both'], late: [] },
  '/b': { now: ['/ab', '/bc', '/both'], late: [] },
  '/c': { now: ['/bc'], late: [] },
  '/ab': { now: ['/deep'], late: [] },
  '/bc': { now: [], late: [] },
  '/deep': { now: [], late: [] },
  '/both': { now: [], late: [] },
};
const ids = Object.keys(imports);

const graph = {
  dependencies: new Map(
    Object.entries(imports).map(([path, { now, late }]) => {
      const importOf = (asyncType) => (absolutePath) => [
        absolutePath,
        { absolutePath, data: { data: { asyncType } } },
      ];
      return [
        path,
        { dependencies: new Map([...now.map(importOf(null)), ...late.map(importOf('async'))]) },
      ];
    }),
  ),
};

const file = (name, modulePaths, { isAsync = false, requires = [] } = {}) => ({
  type: 'js',
  filename: `js/${name}-1.js`,
  originFilename: name,
  source: modulePaths.map((path) => `__d(${PAD},"${path}");`).join('\n'),
  metadata: { isAsync, modulePaths, requires },
});
