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

// Nor does the bundler itself give scripts to the pages of strangers: see `backend/core/strangers.ts`.
config.server.enhanceMiddleware = (serve) => (request, response, next) =>
  request.headers['sec-fetch-site'] === 'cross-site' ? response.writeHead(403).end() : serve(request, response, next);

// Phones get the tabs' pager for browsers too: Android stops when somebody goes back while the native one slides.
const tabView = path.dirname(require.resolve('react-native-tab-view'));

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@/config/deployment') return { type: 'sourceFile', filePath: deployment };
  if (name === './Pager' && path.dirname(context.originModulePath) === tabView) {
    return { type: 'sourceFile', filePath: path.join(tabView, 'Pager.js') };
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
