import type { RenewTokens } from '@/platform/renewTokens';
import { getItem, removeItem, setItem } from '@/platform/secureStorage';
import { RENEWED } from '@/platform/tabs.web';
import { isLasting } from '@/utils/dates';

/**
 * A refresh token may work only once, and whoever sends it again is taken for a thief: all tabs lose their session. So
 * they take turns, and each goes on from the tokens that the last one got.
 */
export const renewTokens: RenewTokens = (refreshToken, refresh) =>
  navigator.locks.request(RENEWED, async () => {
    const last = JSON.parse((await getItem(RENEWED).catch(() => null)) ?? 'null');
    if (last && isLasting(last.tokenSince, last.accessTokenExpirationDate)) return last;
    const used = last?.refreshToken ?? refreshToken;
    const given = await refresh(used);
    const renewed = { ...given, refreshToken: given.refreshToken ?? used };
    // Those before are used up. Where there is no room for the new ones, each tab goes on from its own.
    await setItem(RENEWED, JSON.stringify(renewed))
      .catch(() => removeItem(RENEWED))
      .catch(() => undefined);
    return renewed;
  });
