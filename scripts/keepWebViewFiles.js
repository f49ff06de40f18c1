const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const provider = {
  $: {
    'android:name': 'com.reactnativedocumentviewer.DocumentViewerFileProvider',
    'tools:node': 'remove',
  },
};

/**
 * The viewer of files brings a provider under the web view's own address, and Android keeps one of the two. Without
 * its own, pages inside the app could offer no camera; the viewer gets addresses that need none.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.provider = [...(application.provider ?? []), provider];
    return mod;
  });
