/*
 * Posts a version and an OS type, and gets back two optional strings, either of which may be
 * absent.
 */
import type { CapitalAnswer } from '@/services/answers';
import { post } from '@/services/operation';

export interface VersionAnswer {
  /**
   * A string, not a boolean: any non-empty text, even "false", is truthy, so compare its value.
   */
  Force_Update_Status?: string;
  App_Version_Config?: string;
}

/** Forced-update check. */
export const appVersionApi = {
  requestVersionUpdate: post<CapitalAnswer<VersionAnswer>, { version: string; ostype: string }>('requestVersionUpdate'),
};
