const { splitShared } = require('./splitShared.js');

/** Makes what a browser fetches smaller than the bundler leaves it; phones are not concerned. */
exports.smallWebFiles = function smallWebFiles(config) {
  const { serializer, transformer } = config;
  const serialize = serializer.customSerializer;
  const minify = require(transformer.minifierPath);
  const onlyNames = { ...transformer.minifierConfig, compress: false };

  serializer.customSerializer = async (entry, preModules, graph, options) => {
    const bundle = await serialize(entry, preModules, graph, options);
    const { platform, minify: isSmall } = graph.transformOptions;
    if (platform !== 'web' || !isSmall || !bundle.artifacts) return bundle;

    const files = splitShared(bundle.artifacts, graph, options).map(async (file) => {
      if (file.type !== 'js') return file;
      // The modules were minified one by one; names that a whole file shares pack better.
      const { code } = await minify({ code: file.source, config: onlyNames });
      return { ...file, source: code };
    });
    return { ...bundle, artifacts: await Promise.all(files) };
  };
  return config;
};
