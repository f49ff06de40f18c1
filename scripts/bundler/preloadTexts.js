/**
 * Runs in the browser before the app's own code is there: the texts in the browser's language need
 * not wait until it asks for them. `files` names them by language.
 */
exports.preloadTexts = function preloadTexts(files) {
  const href = files[navigator.language.split('-')[0]];
  if (!href) return;
  const link = { rel: 'preload', as: 'script', href };
  document.head.append(Object.assign(document.createElement('link'), link));
};
