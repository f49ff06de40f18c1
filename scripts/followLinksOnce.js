const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const code = `    // Whatever opened the app then has been followed.
    if (savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;

/**
 * Android ends apps that nobody has looked at for hours. With the next look it starts them again as they were
 * started first: a link or message that had opened the app would open with each return to it.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: code,
      tag: 'follow-links-once',
      anchor: /super\.onCreate\(/,
      offset: 0,
      comment: '//',
    }).contents;
    return mod;
  });
