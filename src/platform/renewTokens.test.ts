import { renewTokens } from '@/platform/renewTokens.web';
import { setItem } from '@/platform/secureStorage';

jest.mock('@/platform/tabs.web', () => ({ RENEWED: 'renewed-tokens' }));
Object.assign(globalThis, { navigator: { locks: { request: (_: string, act: () => unknown) => act() } } });

const HOUR_MS = 3_600_000;

test.each([
  ['changes', true, ['first', 'refresh 1', 'refresh 2']],
  ['stays', false, ['first', 'first', 'first']],
])(
  'where the refresh token %s, two tabs renew their tokens once, also by a clock that was put back',
  async (_, changes, used) => {
    await setItem('renewed-tokens', 'null');
    let times = 0;
    const refresh = jest.fn(async () => {
      times += 1;
      const tokenSince = Date.now();
      const accessTokenExpirationDate = new Date(tokenSince + HOUR_MS).toISOString();
      return {
        accessToken: `${times}`,
        tokenSince,
        accessTokenExpirationDate,
        refreshToken: changes ? `refresh ${times}` : null,
      };
    });
    for (const now of ['2027-05-02T12:00Z', '2027-05-01T12:00Z', '2027-05-01T13:00Z']) {
      jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
      const renewed = await renewTokens('first', refresh);
      expect(await renewTokens('first', refresh)).toEqual(renewed);
    }
    jest.restoreAllMocks();
    expect(refresh.mock.calls).toEqual(used.map((token) => [token]));
  },
);
