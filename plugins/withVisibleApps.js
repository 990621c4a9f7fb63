const { withAndroidManifest } = require('expo/config-plugins');

/** Android hides every other app, unless the manifest names its package. */
module.exports = (config, packages) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const others = (manifest.queries ?? []).filter(
      ({ package: named }) => !packages.includes(named?.[0]?.$['android:name']),
    );
    manifest.queries = [...others, { package: packages.map((name) => ({ $: { 'android:name': name } })) }];
    return mod;
  });
