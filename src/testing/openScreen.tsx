import { act, render } from '@testing-library/react-native';

import { App } from '@/App';
import { environment } from '@/config/api';
import { navigate, type RouteName, type RouteParams } from '@/navigation/routes';
import { signInIdentity } from '@/services/identityClaims';
import { animatedSplashHidden } from '@/store/app';
import { loginSucceeded, type UserType, validationSucceeded } from '@/store/persist/profile';
import { setTutorialFlag } from '@/store/persist/tutorial';
import { rootReducer, store } from '@/store/store';
import { toExpiryText } from '@/utils/dates';
import { decodeBase64 } from '@/utils/text';
import { makeGateway } from '../../backend/gateway';
import { makeOperator } from '../../backend/model/operator';

/** The development back end without its network; the app's requests go straight to it. */
export function fakeNetwork() {
  const operator = makeOperator();
  const gateway = makeGateway({
    operator,
    keys: [decodeBase64(environment.apiKey)],
    whoHas: async (token) => token.replace('token-of-', ''),
  });
  let isConnected = true;

  global.fetch = (async (address: string, { method = 'GET', headers = {}, body }: RequestInit = {}) => {
    const url = new URL(address);
    const sent = Object.entries(headers as Record<string, string>).map(([name, value]) => [name.toLowerCase(), value]);
    const answer = isConnected
      ? await gateway.answer({
          method,
          path: address.slice(environment.baseURL.length).split('?')[0] ?? '',
          query: Object.fromEntries(url.searchParams),
          headers: Object.fromEntries(sent),
          body: typeof body === 'string' ? JSON.parse(body) : {},
        })
      : 'cut';
    if (answer === 'cut') throw new TypeError('Network request failed');
    return new Response(answer.body === undefined ? null : JSON.stringify(answer.body), answer);
  }) as typeof fetch;

  return {
    ...gateway,
    operator,
    disconnect: () => {
      isConnected = false;
    },
    connect: () => {
      isConnected = true;
    },
  };
}

interface Options {
  /** The id of a demo customer. */
  signedInAs?: string;
  userType?: UserType;
}

/** Puts the app's own store back to its start, then signs a demo customer in. */
export function freshStore({ signedInAs, userType = 'personal' }: Options = {}, gateway = fakeNetwork()) {
  store.replaceReducer((_state, action) => rootReducer(undefined, action));
  store.replaceReducer(rootReducer);
  store.dispatch(animatedSplashHidden());
  store.dispatch(setTutorialFlag());

  const claims = gateway.operator.personOf(signedInAs)?.claims;
  if (claims) {
    const { sub = null, name, nickname, email = null } = claims;
    const token = `token-of-${sub}`;
    const accessTokenExpirationDate = toExpiryText(Date.now() + 3_600_000);
    const identity = signInIdentity(claims, userType);
    const profile = {
      id: sub,
      token,
      accessTokenExpirationDate,
      name,
      nickname,
      email,
      userType,
      idaasData: claims,
      ...identity,
    };
    const serviceStatus = gateway.operator.personOf(signedInAs)?.serviceStatus;
    store.dispatch(loginSucceeded(profile));
    store.dispatch(
      validationSucceeded({ isValidated: serviceStatus === 'VERIFIED', isCustomer: serviceStatus !== 'NO' }),
    );
  }
  return { gateway, store };
}

/** Opens the real screen in the real app, as a demo customer would see it. */
export async function openScreen<Name extends RouteName>(
  name: Name,
  options: Options & { params?: RouteParams[Name] } = {},
) {
  const fresh = freshStore(options);
  render(<App />);
  await act(async () => navigate(name as 'PdfView', options.params as RouteParams['PdfView']));
  return fresh;
}
