const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const code = `    // Whatever opened the app then has been followed.
    val isFromRecents = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromRecents || savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;

/**
 * Android ends apps that nobody has looked at for hours, and those that somebody leaves by the back button after
 * a link has opened them. With the next look it starts them again as they were started first: the link or message
 * would open with each return to the app.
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
