// The fonts of the first screen come while the app's own code runs: before, they would hold it up.
for (const link of document.querySelectorAll<HTMLLinkElement>('link[rel=later]'))
  link.rel = 'preload';
