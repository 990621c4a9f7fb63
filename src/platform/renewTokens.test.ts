import { renewTokens } from '@/platform/renewTokens.web';
import * as storage from '@/platform/secureStorage';

jest.mock('@/platform/tabs.web', () => ({ RENEWED: 'renewed-tokens' }));
Object.assign(globalThis, { navigator: { locks: { request: (_: string, act: () => unknown) => act() } } });

const HOUR_MS = 3_600_000;

beforeEach(() => storage.setItem('renewed-tokens', 'null'));

test.each([
  ['changes', true, ['first', 'refresh 1', 'refresh 2']],
  ['stays', false, ['first', 'first', 'first']],
])(
  'where the refresh token %s, two tabs renew their tokens once, also by a clock that was put back',
  async (_, changes, used) => {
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

test('where the disk is full, no refresh token is sent twice', async () => {
  const given = (refreshToken: string) => async () => ({ refreshToken, tokenSince: 0, accessTokenExpirationDate: '' });
  await renewTokens('first', given('second'));
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  await renewTokens('second', given('third'));
  const refresh = jest.fn(given('fourth'));
  await renewTokens('third', refresh);
  expect(refresh).toHaveBeenCalledWith('third');
});
