/** The stores tell uploads apart by a number that only grows. It follows the version of package.json: 4.50.1 is 45001. */
module.exports = (config) => {
  const [major, minor, patch] = config.version.split('.').map(Number);
  const build = major * 10_000 + minor * 100 + patch;
  return {
    ...config,
    android: { ...config.android, versionCode: build },
    ios: { ...config.ios, buildNumber: String(build) },
  };
};
