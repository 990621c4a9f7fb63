import { get } from '@/services/operation';

/** Home greetings. */
export const greetingsApi = {
  getHomeGreetings: get('getHomeGreetings'),
};
