import { settings } from '@/config/settings';

type ApiEnvironment = typeof settings.environments.SIT;

export const API = {
  env: settings.env as 'DEV' | 'SIT' | 'PREPROD' | 'PRD',
  /** Seconds for which a cached list counts as fresh. */
  cachePeriod: 3600,
  /** Milliseconds after which a request is abandoned. */
  timeout: 120_000,
  acceptHeader: 'application/json',
};

export const isProduction = API.env === 'PRD';

const environments = settings.environments as Partial<Record<string, Partial<ApiEnvironment>>>;

/** The addresses and identifiers of the active environment. */
export const environment = environments[API.env] as ApiEnvironment;

export const developmentGateway = environments.DEV as Pick<ApiEnvironment, 'baseURL' | 'apiKey'> | undefined;

/** The rewards platform of production, where the settings name it. */
export const productionTallixURL = environments.PRD?.tallixURL;
