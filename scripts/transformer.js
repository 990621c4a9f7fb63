const worker = require(require('expo/metro-config').unstable_transformerPath);

/**
 * Expo gives every export a getter, for modules that import each other in a circle or change what they export. Ours do
 * neither, and thousands of getters slow the start: they get plain values. Packages are built as Expo builds them.
 */
function transform(config, root, file, text, options) {
  const isOurs = /^src[\\/]/.test(file);
  const customTransformOptions = { ...options.customTransformOptions, ...(isOurs && { liveBindings: 'false' }) };
  return worker.transform(config, root, file, text, { ...options, customTransformOptions });
}

module.exports = { ...worker, transform };
