import { developmentGateway, environment } from '@/config/backEnd/api';
import { settings } from '@/config/settings';

/** Scheme, host and port of a web address; an empty text for anything else. */
export const originOf = (address: string) => /^(https?:\/\/[^/?#]+)/i.exec(address)?.[1]?.toLowerCase() ?? '';

const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1|[\w.-]+\.localhost)(:\d+)?$/.test(origin);

const trusted = new Set(
  [
    environment.baseURL,
    developmentGateway?.baseURL ?? '',
    ...Object.values(settings.content),
    ...settings.credentialOrigins,
  ]
    .map(originOf)
    .filter(Boolean),
);

/** HTTPS everywhere, plain HTTP only on this machine. */
export const isSecure = (address: string) => /^https:\/\//i.test(address) || isLocal(originOf(address));

/** Whether the user's token and the gateway key may go to an address that an answer gave. */
export const isTrusted = (address: string) => isSecure(address) && trusted.has(originOf(address));
