/** Runs in the browser, around the bundler's own loader: `shared` names the files that a file needs. */
exports.loadSharedFirst = function loadSharedFirst(shared) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set(loader) {
      load = loader;
    },
    get: () => async (file) => {
      const needed = shared[file];
      if (needed) {
        // Fetched meanwhile, it runs only once everything that it needs is there.
        const link = { rel: 'preload', as: 'script', href: file };
        document.head.append(Object.assign(document.createElement('link'), link));
        await Promise.all(needed.map((name) => load(name)));
      }
      return load(file);
    },
  });
};
