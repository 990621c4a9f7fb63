const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./settings/read');

const config = getDefaultConfig(__dirname);

// The app imports its settings as '@/config/deployment'; this puts the ones of this build there.
const deployment = path.join(__dirname, '.expo/deployment.json');
fs.mkdirSync(path.dirname(deployment), { recursive: true });
fs.writeFileSync(deployment, JSON.stringify(readSettings()));

// A module is evaluated when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformerPath = require.resolve('./scripts/transformer');

config.resolver.resolveRequest = (context, name, platform) =>
  name === '@/config/deployment'
    ? { type: 'sourceFile', filePath: deployment }
    : context.resolveRequest(context, name, platform);

module.exports = config;
