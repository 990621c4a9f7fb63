interface Tokens {
  refreshToken: string | null;
  accessTokenExpirationDate: string | null;
}

export type RenewTokens = <Given extends Tokens>(
  refreshToken: string | null,
  refresh: (refreshToken: string | null) => Promise<Given>,
) => Promise<Given>;

/** New tokens for the session. In a browser several tabs share it. */
export const renewTokens: RenewTokens = (refreshToken, refresh) => refresh(refreshToken);
