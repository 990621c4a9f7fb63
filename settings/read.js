const fs = require('node:fs');
const path = require('node:path');

const LOCAL = path.join(__dirname, 'local.json');

/** Names what `settings` lacks of `form`. Of the environments only the active one has to be complete. */
function missing(form, settings, prefix = '') {
  return Object.keys(form).flatMap((key) => {
    const name = prefix + key;
    if (settings?.[key] === undefined) return [name];
    const isRecord = typeof form[key] === 'object' && !Array.isArray(form[key]);
    return isRecord ? missing(form[key], settings[key], `${name}.`) : [];
  });
}

/**
 * The settings of this build: every host, key and identifier of the deployment. DODIRAD_SETTINGS names their file;
 * DODIRAD_GATEWAY_URL and DODIRAD_ISSUER replace the addresses of the gateway and of the identity provider.
 */
function readSettings({ DODIRAD_SETTINGS, DODIRAD_GATEWAY_URL, DODIRAD_ISSUER, NODE_ENV } = process.env) {
  if (!DODIRAD_SETTINGS && NODE_ENV === 'production') {
    throw new Error(
      'A release build needs settings of its own: name their file in DODIRAD_SETTINGS. settings/local.json shows the form.',
    );
  }
  const file = DODIRAD_SETTINGS ? path.resolve(DODIRAD_SETTINGS) : LOCAL;
  const settings = JSON.parse(fs.readFileSync(file, 'utf8'));
  const { environments, ...form } = JSON.parse(fs.readFileSync(LOCAL, 'utf8'));
  const active = settings.environments?.[settings.env];

  const lacks = [...missing(form, settings), ...missing(environments.SIT, active, `environments.${settings.env}.`)];
  if (lacks.length) throw new Error(`The settings in ${file} lack ${lacks.join(', ')}.`);

  // Whoever has this build can read what is in it.
  for (const [name, other] of Object.entries(settings.environments)) if (name !== settings.env) delete other.apiKey;

  if (DODIRAD_GATEWAY_URL) active.baseURL = DODIRAD_GATEWAY_URL;
  if (DODIRAD_ISSUER) active.appAuthConfig.issuer = DODIRAD_ISSUER;
  return settings;
}

module.exports = { readSettings };
