const { AndroidConfig, withEntitlementsPlist } = require('expo/config-plugins');

/**
 * The app shows notifications, and a push service delivers them. What only the delivery needs stays out of the phones'
 * projects: a deployment that adds such a service takes this plugin out of app.json. Plugins run from the last to the
 * first there, and this one has to come after that of the notifications.
 */
module.exports = (config) =>
  withEntitlementsPlist(
    AndroidConfig.Permissions.withBlockedPermissions(config, [
      'android.permission.WAKE_LOCK',
      'com.google.android.c2dm.permission.RECEIVE',
    ]),
    (mod) => {
      delete mod.modResults['aps-environment'];
      return mod;
    },
  );
