const { createHash } = require('node:crypto');
const { dirname, resolve } = require('node:path');
const { joinSmallGroups } = require('./joinSmallGroups.js');
const { loadSharedFirst } = require('./loadSharedFirst.js');
const { preloadTexts } = require('./preloadTexts.js');

/** The files of texts, by language. */
const TEXTS = /\/locales\/(\w+)\/index\.ts$/;
/** In characters before packing: less is not worth a request. */
const LEAST_SIZE = 30_000;

const importsOf = (path, graph) => [...(graph.dependencies.get(path)?.dependencies.values() ?? [])];
const isLate = ({ data }) => Boolean(data.data.asyncType);

/** The shared modules' code by path. */
function readModules({ source, metadata }, createModuleId) {
  const paths = metadata.modulePaths.toSorted(
    (one, other) => createModuleId(one) - createModuleId(other),
  );
  const sources = source.split(/\n(?=__d\()/);
  if (sources.length !== paths.length) throw new Error('The shared modules cannot be told apart.');
  return new Map(paths.map((path, at) => [path, sources[at]]));
}

/**
 * Those of the modules that have to be there when the given ones run: also what is imported late, if
 * it has no file of its own.
 */
function neededBy(paths, modules, graph, laterFiles) {
  const needed = new Set();
  const add = (path) => {
    if (!modules.has(path) || needed.has(path)) return;
    needed.add(path);
    follow(path);
  };
  const follow = (path) => {
    for (const imported of importsOf(path, graph))
      if (!isLate(imported) || !laterFiles.has(imported.absolutePath)) add(imported.absolutePath);
  };
  for (const path of paths) {
    add(path);
    follow(path);
  }
  return needed;
}

/** One group for all modules that the same files need. */
function groupByUsers(modules, needs) {
  const groups = new Map();
  for (const [path, source] of modules) {
    const users = [...needs.keys()].filter((file) => needs.get(file).has(path));
    const key = users.join();
    const { size = 0, sources = [] } = groups.get(key) ?? {};
    groups.set(key, {
      users: new Set(users),
      size: size + source.length,
      sources: [...sources, source],
    });
  }
  return [...groups.values()];
}

function fileLike(model, name, sources) {
  const source = sources.join('\n');
  const hash = createHash('md5').update(source).digest('hex');
  return { ...model, source, filename: `${dirname(model.filename)}/${name}-${hash}.js` };
}

/**
 * The bundler puts every module that two later files share into one file, which the browser
 * fetches at the start. Here they get files of their own, fetched with the first that needs them.
 */
exports.splitShared = function splitShared(files, graph, { createModuleId, projectRoot }) {
  const common = files.find(({ filename }) => filename.includes('/__common-'));
  if (!common) return files;
  const modules = readModules(common, createModuleId);

  const laterFiles = new Map(
    files
      .filter(({ type, metadata }) => type === 'js' && metadata.isAsync)
      .map((file) => [resolve(projectRoot, file.originFilename), file]),
  );

  const firstModules = files
    .filter((file) => file.type === 'js' && !file.metadata.isAsync && file !== common)
    .flatMap(({ metadata }) => metadata.modulePaths ?? []);
  const early = [];
  for (const path of neededBy(firstModules, modules, graph, laterFiles)) {
    early.push(modules.get(path));
    modules.delete(path);
  }

  const needs = new Map(
    [...laterFiles].map(([entry, { filename, metadata }]) => [
      `/${filename}`,
      neededBy([entry, ...metadata.modulePaths], modules, graph, laterFiles),
    ]),
  );
  const shared = {};
  const sharedFiles = joinSmallGroups(groupByUsers(modules, needs), LEAST_SIZE).map((group) => {
    const file = fileLike(common, 'shared', group.sources);
    for (const user of group.users) (shared[user] ??= []).push(`/${file.filename}`);
    return { ...file, metadata: { ...file.metadata, isAsync: true } };
  });
  const texts = Object.fromEntries(
    [...laterFiles]
      .filter(([path]) => TEXTS.test(path))
      .map(([path, { filename }]) => [TEXTS.exec(path)[1], `/${filename}`]),
  );
  const start = fileLike(common, 'start', [
    ...early,
    `(${String(preloadTexts)})(${JSON.stringify(texts)});`,
    `(${String(loadSharedFirst)})(${JSON.stringify(shared)});`,
  ]);

  const rename = (name) => (name === common.filename ? start.filename : name);
  return [...files.filter((file) => file !== common), start, ...sharedFiles].map((file) => ({
    ...file,
    metadata: { ...file.metadata, requires: file.metadata.requires?.map(rename) },
  }));
};
