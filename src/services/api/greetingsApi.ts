import type { Answer } from '@/services/answers';
import { get } from '@/services/operation';
import type { HomeGreetings } from '@/services/types/home';

/** Home greetings. */
export const greetingsApi = {
  getHomeGreetings: get<Answer<HomeGreetings>, { category: 'HOME' }>('getHomeGreetings'),
};
