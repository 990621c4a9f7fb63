import { appMetrics } from '@/platform/appMetrics';
import { patterns, showDate } from '@/utils/dates';

interface ErrorObj {
  errorCode: string;
  transId: string;
}

/** What support needs to find the request that failed. */
export function diagnosticLines({ errorCode, transId }: ErrorObj): string {
  const { version, platform, systemVersion, deviceModel } = appMetrics;
  const now = new Date();
  return [
    `v: ${version} | Platform: ${platform} | OS v: ${systemVersion}`,
    `Date : ${showDate(now, patterns.date)} | Hour: ${showDate(now, patterns.time)}`,
    `Code : ${errorCode} | reference Id: ${transId} `,
    ` Device: ${deviceModel}`,
  ].join('\n');
}

/** The same in one line, for a failure that the page has explained. */
export const errorLine = ({ errorCode }: ErrorObj): string =>
  `[Error ${errorCode}   v${appMetrics.version}   ${showDate(new Date(), patterns.time)} hrs]`;
