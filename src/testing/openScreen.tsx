import { act, configure, render } from '@testing-library/react-native';

import { App } from '@/App';
import { navigate } from '@/routes/navigate';
import type { RouteName, RouteParams } from '@/routes/params';
import { releaseGuards } from '@/store/guards';
import type { UserProfile, UserType } from '@/store/identity/profile';
import { signedInUser } from '@/store/identity/profile.signIn';
import { rehydrated } from '@/store/persist/actions';
import { type RootState, rootReducer, store } from '@/store/store';
import { animatedSplashHidden } from '@/store/ui/app';
import { fakeNetwork, type Network } from '@/testing/network';

// How far `findBy` and `waitFor` move a held clock on.
configure({ asyncUtilTimeout: 10_000 });

type Saved = { [Slice in keyof RootState['persist']]?: Partial<RootState['persist'][Slice]> };

interface Options {
  /** The id of a demo customer; without one the app is a guest's. */
  signedInAs?: string;
  userType?: UserType;
  /** What the app remembers from its last run besides. */
  saved?: Saved;
  /** Settles what the first requests find: planned answers, a lost connection, another state of the operator. */
  prepare?: (gateway: Network) => void;
}

/** What a finished sign-in leaves behind. */
function profileOf(id: string, userType: UserType, { operator, tokensFor }: Network): Partial<UserProfile> {
  const person = operator.personOf(id);
  if (!person) throw new Error(`No demo customer is called "${id}": see backend/identity/people.ts`);
  return {
    ...signedInUser(person.claims, tokensFor(id), userType),
    isValidated: person.serviceStatus === 'VERIFIED',
    isCustomer: person.serviceStatus !== 'NO',
    isLoginSB: true,
  };
}

/** Starts the app's own store afresh, as if it had been closed with this customer signed in. For tests without a screen. */
export function freshStore({ signedInAs, userType = 'personal', saved, prepare }: Options = {}) {
  const gateway = fakeNetwork();
  prepare?.(gateway);
  releaseGuards();
  store.replaceReducer((_state, action) => rootReducer(undefined, action));
  store.replaceReducer(rootReducer);
  const profile = { ...(signedInAs && profileOf(signedInAs, userType, gateway)), ...saved?.profile };
  store.dispatch(rehydrated({ tutorial: { isTutorialShow: false }, ...saved, profile }));
  store.dispatch(animatedSplashHidden());
  return { gateway, store };
}

/**
 * Opens the real screen in the real app, with the real store and the development back end:
 *
 *   const { gateway } = await openScreen('InternetUsage', { signedInAs: 'aina' });
 *   expect(await screen.findByText('March')).toBeTruthy();
 *   gateway.plan(endpoints.getBroadbandUsage, { status: 500 });
 */
export async function openScreen<Name extends RouteName>(
  name: Name,
  { params, ...options }: Options & { params?: RouteParams[Name] } = {},
) {
  const fresh = freshStore(options);
  // Answers and dispatched actions redraw the screen by themselves, as on a phone: `findBy` and `waitFor` wait for that.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(<App />);
  // Whether a route needs parameters is known here only to the caller.
  await act(async () => navigate(name as 'PdfView', params as RouteParams['PdfView']));
  return fresh;
}

/** Ends when the app has drawn every answer, and asks for nothing more. */
export async function comeToRest({ requests }: Network) {
  for (let asked = -1; asked < requests.length; ) {
    asked = requests.length;
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  }
}
