import deployment from '@/config/deployment';

// A browser gets the app from the local back end, whatever its port; a phone has to know the address.
const localBackEnd = typeof location === 'undefined' ? deployment.localBackEnd : location.origin;

const resolveLocal = (_key: string, value: unknown) =>
  typeof value === 'string' && value.startsWith('/') ? localBackEnd + value.replace(/^\/$/, '') : value;

/** Every host, key and identifier of the deployment. An address that begins with "/" lies at the local back end. */
export const settings: typeof deployment = JSON.parse(JSON.stringify(deployment), resolveLocal);
