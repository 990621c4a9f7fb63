import type { Answer } from '@/services/answers';

export interface FrelWebformField {
  key: string;
  value?: string;
}

export interface FrelWebformRequest {
  frelPrefix: string;
  webformId: string;
  data: FrelWebformField[];
}

/** Over the limit of a day it is an HTTP 202 without a body. */
export type WebFormAnswer = Partial<Answer<{ frelId?: string } | null>>;
