import type { Answer } from '@/services/answers';
import type { HomeGreetings } from '@/services/homeTypes';
import { get } from '@/services/operation';

/** Home greetings. */
export const greetingsApi = {
  getHomeGreetings: get<Answer<HomeGreetings>, { category: 'HOME' }>('getHomeGreetings'),
};
