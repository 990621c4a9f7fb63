import type { Answer } from '@/services/answers';
import { get } from '@/services/operation';

/** One screen that links may open, as the back end lists them. */
export interface DeepLinkEntry {
  screen: string;
  link: string;
  enable: boolean;
  hasChild?: boolean;
  parentName?: string;
}

/** Deep-link configuration. */
export const deeplinkApi = {
  getDeepLink: get<Answer<DeepLinkEntry[]>>('getDeepLink'),
};
