const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/**
 * From Android 15 on a text is as wide as the ink of its glyphs, while React Native reserves what they advance: where one
 * overhangs, the last word would not fit.
 */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return mod;
  });
