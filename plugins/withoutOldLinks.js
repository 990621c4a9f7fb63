const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * Android keeps the link that started the app, and hands it to whatever it makes of that task later: the app would show
 * the link's page each time that it was ended in the background, or left by the back key and opened from the recent ones.
 * A new link is safe: it comes after this by `onNewIntent`, or with an activity that is neither restored nor from there.
 */
const dropOldLink = `\
    val isOpenedAgain = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isOpenedAgain) intent.data = null`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    // Throws where the line is gone before which this has to stand.
    const { contents } = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: dropOldLink,
      tag: 'without-old-links',
      anchor: /super\.onCreate\(/,
      offset: 0,
      comment: '    //',
    });
    mod.modResults.contents = contents;
    return mod;
  });
