const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./settings/read');

const config = getDefaultConfig(__dirname);

// The app imports its settings as '@/config/deployment'; this puts the ones of this build there.
const deployment = path.join(__dirname, '.expo/deployment.json');
fs.mkdirSync(path.dirname(deployment), { recursive: true });
fs.writeFileSync(deployment, JSON.stringify(readSettings()));

config.resolver.resolveRequest = (context, name, platform) =>
  name === '@/config/deployment'
    ? { type: 'sourceFile', filePath: deployment }
    : context.resolveRequest(context, name, platform);

module.exports = config;
