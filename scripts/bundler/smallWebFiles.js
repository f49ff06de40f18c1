const { splitShared } = require('./splitShared.js');

/** Makes what a browser fetches smaller than the bundler leaves it. Changes nothing on phones. */
exports.smallWebFiles = function smallWebFiles(config) {
  const { serializer, transformer } = config;
  const serialize = serializer.customSerializer;
  const minify = require(transformer.minifierPath);

  serializer.customSerializer = async (entry, preModules, graph, options) => {
    const bundle = await serialize(entry, preModules, graph, options);
    if (graph.transformOptions.platform !== 'web' || !bundle.artifacts) return bundle;

    const files = splitShared(bundle.artifacts, graph, options).map(async (file) => {
      if (file.type !== 'js') return file;
      // Modules were minified one by one; names chosen anew for a whole file repeat more and pack better.
      const { code } = await minify({ code: file.source, config: transformer.minifierConfig });
      return { ...file, source: code };
    });
    return { ...bundle, artifacts: await Promise.all(files) };
  };
};
