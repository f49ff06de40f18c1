const { splitShared } = require('./splitShared.js');

/** What each module imports: at once, and later. */
const imports = {
  '/entry': [[], ['/a', '/b', '/c', '/both']],
  '/a': [['/ab', '/both'], ['/late']],
  '/b': [['/ab', '/bc', '/both'], []],
  '/c': [['/bc', '/late'], []],
  '/ab': [['/deep'], []],
  '/bc': [[], []],
  '/deep': [[], []],
  '/both': [[], []],
  '/late': [[], []],
};

const dependency = (absolutePath, asyncType) => [
  absolutePath,
  { absolutePath, data: { data: { asyncType } } },
];
const graph = {
  dependencies: new Map(
    Object.entries(imports).map(([path, [now, late]]) => {
      const dependencies = [
        ...now.map((to) => dependency(to, null)),
        ...late.map((to) => dependency(to, 'async')),
      ];
      return [path, { dependencies: new Map(dependencies) }];
    }),
  ),
};

const file = (name, modulePaths, metadata) => ({
  type: 'js',
  filename: `js/${name}-1.js`,
  originFilename: name,
  source: modulePaths.map((path) => `__d("${path}",${'x'.repeat(40_000)});`).join('\n'),
  metadata: { isAsync: false, requires: [], modulePaths, ...metadata },
});

/** As the bundler splits the graph above. */
const files = [
  file('entry', ['/entry'], { requires: ['js/__common-1.js'] }),
  file('a', ['/a'], { isAsync: true }),
  file('b', ['/b'], { isAsync: true }),
  file('c', ['/c'], { isAsync: true }),
  file('__common', ['/ab', '/bc', '/deep', '/both', '/late']),
];
const ids = Object.keys(imports);
const split = splitShared(files, graph, {
  createModuleId: (path) => ids.indexOf(path),
  projectRoot: '/',
});

const modulesIn = ({ source }) => [...source.matchAll(/__d\("([^"]+)"/g)].map(([, path]) => path);
const start = split.find(({ filename }) => filename.startsWith('js/start-'));
const shared = JSON.parse(/\((\{[^()]*\})\);$/.exec(start.source)[1]);

it('keeps for the start only what a late import cannot fetch', () => {
  expect(modulesIn(start)).toEqual(['/both']);
  expect(split[0].metadata.requires).toEqual([start.filename]);
});

it.each([
  ['a', ['/ab', '/deep', '/late']],
  ['b', ['/ab', '/bc', '/deep']],
  ['c', ['/bc', '/late']],
])('fetches with %s just what it shares', (name, modules) => {
  const fetched = shared[`/js/${name}-1.js`].map((path) =>
    split.find(({ filename }) => `/${filename}` === path),
  );
  expect(fetched.flatMap(modulesIn).toSorted()).toEqual(modules);
});
