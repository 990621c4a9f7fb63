import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

import { isSecure } from '@/config/backEnd/origins';
import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { rewardsApi } from '@/services/api/rewardsApi';
import { request } from '@/store/request';

/** Gives the script of the wheel, but only the one that was released: it runs in a page that asks for an ID number. */
export const getWheelScript = request({
  async send() {
    if (![URL.oldDrupalHostname, URL.drupalHostname].every(isSecure)) return undefined;
    const bytes = await rewardsApi.getWheelScript();
    return { digest: bytesToHex(sha256(bytes)), text: new TextDecoder().decode(bytes) };
  },
  test: ({ digest }) => digest === settings.wheelScriptSha256.toLowerCase(),
  isPublic: true,
});
