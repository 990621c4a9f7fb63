import { isSecure } from '@/config/backEnd/origins';
import { openInOwnApp } from '@/platform/installedApps';
import { open } from '@/platform/openAddress';

/** Pages, files, scripts, and this app's own links: nothing that another app is for. */
const notForApps = /^(https?|about|blob|data|file|content|javascript|intent|dodirad|zo\.ravivez|myzelvo):/i;

const isForApp = (address: string) => /^[a-z][a-z\d+.-]*:/i.test(address) && !notForApps.test(address);

function decoded(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** What a link of Android's own kind names, such as "intent://pay?id=1#Intent;scheme=wallet;package=com.example.wallet;end". */
function readIntent(link: string) {
  const [, place = '', list = ''] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? [];
  const fields: Record<string, string | undefined> = Object.fromEntries(
    list.split(';').map((field) => field.split(/=(.*)/)),
  );
  return {
    address: fields.scheme ? `${fields.scheme}:${place}` : '',
    page: decoded(fields['S.browser_fallback_url']),
    packageId: fields.package ?? '',
  };
}

/**
 * Opens the app that a payment's page names, mostly a wallet or a bank's. Where it is missing, the page may have named
 * another page to show instead, or else there is the store. Gives false when nothing of all that opens. Anybody may have
 * written the link: one that is for no app does nothing.
 */
export async function openApp(link: string, showPage: (address: string) => void): Promise<boolean> {
  if (!/^intent:/i.test(link)) return !isForApp(link) || open(link);

  const { address, page, packageId } = readIntent(link);
  // A browser would take a web address too, and the payment with it: nobody would hear there how it ends.
  if (isForApp(address) ? await open(address) : isSecure(address) && (await openInOwnApp(address))) return true;
  if (isSecure(page)) {
    showPage(page);
    return true;
  }
  return /^[a-z]\w*(\.[a-z]\w*)+$/i.test(packageId) && open(`market://details?id=${packageId}`);
}
