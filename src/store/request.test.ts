import { createAction, type UnknownAction } from '@reduxjs/toolkit';

import { type Failure, isOk } from '@/services/answers';
import { forceUpdateDialog } from '@/store/core/version.requests';
import { guard, single } from '@/store/guards';
import { loginSucceeded, switchUserType } from '@/store/identity/profile';
import { logoutData } from '@/store/identity/profile.signOut';
import { request } from '@/store/request';
import { rootReducer } from '@/store/store';
import { freshStore } from '@/testing/openScreen';

interface Bill {
  status: { code: number; type: string };
  response?: { amount: number };
}

const started = createAction('bill/GET');
const succeeded = createAction<number>('bill/GET_SUCCESS');
const failed = createAction<Failure>('bill/GET_FAILED');

const bill: Bill = { status: { code: 200, type: 'OK' }, response: { amount: 150 } };
const refusal: Bill = { status: { code: 404, type: 'NOK' } };

const getBill = request({
  start: started,
  send: (answer: () => Promise<Bill | undefined>) => answer(),
  test: isOk,
  done: ({ response }) => succeeded((response as { amount: number }).amount),
  failed,
  event: { done: 'MP20', failed: 'MP22', api1: 'getBill' },
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
  about: ({ nav }) => nav.activeScreen,
});

/** A store with a signed-in customer that writes down what is dispatched. */
function watchedStore() {
  const { store } = freshStore({ signedInAs: 'aina' });
  const actions: UnknownAction[] = [];
  store.replaceReducer((state, action) => {
    actions.push(action);
    return rootReducer(state, action);
  });
  actions.length = 0;
  return { store, actions, types: () => actions.map(({ type }) => type) };
}

const inOrder = (...ending: string[]) => ['bill/GET', 'ui/SHOW_ACTIVITY_MODAL', 'ui/CLOSE_ACTIVITY_MODAL', ...ending];
const failedEnding = inOrder('bill/GET_FAILED', 'analytics/LOG_EVENTS', 'ui/SHOW_DIALOG');

test('a yes: overlay, success, event; and the answer goes back to the caller', async () => {
  const { store, actions, types } = watchedStore();
  const outcome = await store.dispatch(getBill(async () => bill));
  expect(outcome).toEqual({ ok: true, answer: bill });
  expect(types()).toEqual(inOrder('bill/GET_SUCCESS', 'analytics/LOG_EVENTS'));
  expect(actions[3]).toEqual(succeeded(150));
});

test.each<[string, () => Promise<Bill | undefined>, Failure]>([
  ['a refusal', async () => refusal, { data: refusal }],
  ['no answer at all', async () => undefined, { message: 'Network Error' }],
  ['a failed operation', () => Promise.reject({ status: 500 }), { status: 500 }],
])('%s: overlay, failure, event, dialog; and nothing is thrown', async (_, answer, failure) => {
  const { store, actions, types } = watchedStore();
  expect(await store.dispatch(getBill(answer))).toEqual({ ok: false, failure });
  expect(types()).toEqual(failedEnding);
  expect(actions[3]).toEqual(failed(failure));
});

test('an answer that lacks what is read of it is a failure, which the developer gets to see', async () => {
  const shown = jest.spyOn(console, 'error').mockImplementation();
  const { store, types } = watchedStore();
  const outcome = await store.dispatch(getBill(async () => ({ ...bill, response: undefined })));
  expect(outcome).toMatchObject({ ok: false, failure: { name: 'TypeError' } });
  expect(types()).toEqual(failedEnding);
  expect(shown).toHaveBeenCalledWith(expect.any(TypeError));
  shown.mockRestore();
});

describe('an answer that comes too late', () => {
  /** Sends the request, changes the state while it is under way, and lets the answer come. */
  async function answeredAfter(change: (store: ReturnType<typeof watchedStore>['store']) => void) {
    const { store, actions, types } = watchedStore();
    let answer = (_: Bill) => {};
    const outcome = store.dispatch(getBill(() => new Promise((resolve) => (answer = resolve))));
    change(store);
    actions.length = 0;
    answer(bill);
    expect(await outcome).toEqual({ ok: false });
    return types().slice(1);
  }

  test('is dropped when somebody else is signed in', async () => {
    const types = await answeredAfter(({ dispatch }) => dispatch(loginSucceeded({ id: 'marco' })));
    expect(types).toEqual([]);
  });

  test('is dropped when it was about something that is no longer open', async () => {
    const types = await answeredAfter(({ dispatch }) => dispatch({ type: 'nav/SET_ACTIVE_SCREEN', payload: 'Pay' }));
    expect(types).toEqual([]);
  });

  test('tells the failure of a change all the same, and writes nothing of it over what is open by then', async () => {
    const { store, types } = watchedStore();
    const change = request({
      send: async () => refusal,
      test: isOk,
      failed,
      dialog: 'GENERIC_ERROR_DIALOG',
      about: ({ nav }) => nav.activeScreen,
      isSingle: true,
    });
    const outcome = store.dispatch(change());
    store.dispatch({ type: 'nav/SET_ACTIVE_SCREEN', payload: 'Pay' });
    expect(await outcome).toEqual({ ok: false, failure: { data: refusal } });
    expect(types().slice(1)).toEqual(['ui/SHOW_DIALOG']);
  });

  test.each([
    ['nobody is signed in any more', logoutData()],
    ['the customer has become a business', switchUserType('business')],
  ])('ends the wait, and shows nothing, when %s', async (_, change) => {
    expect(await answeredAfter(({ dispatch }) => void dispatch(change as UnknownAction))).toEqual(['bill/GET_FAILED']);
  });
});

test('what says the same to everybody counts whoever is signed in by then', async () => {
  const { store, types } = watchedStore();
  const getNews = request({ send: async () => bill, test: isOk, done: () => succeeded(0), isPublic: true });
  const outcome = store.dispatch(getNews());
  store.dispatch(logoutData());
  expect(await outcome).toMatchObject({ ok: true });
  expect(types()).toContain('bill/GET_SUCCESS');
});

test('nothing covers a forced update', async () => {
  const { store } = watchedStore();
  const outcome = await store.dispatch(
    getBill(async () => {
      forceUpdateDialog('5.0.0');
      return undefined;
    }),
  );
  expect(outcome).toEqual({ ok: false });
  expect(store.getState().app.dialog.title).toBe('New version available');
});

test('one overlay lies over requests that overlap, until the last of them has ended', async () => {
  const { store } = watchedStore();
  const answers: ((answer: Bill) => void)[] = [];
  const ask = () => store.dispatch(getBill(() => new Promise((resolve) => answers.push(resolve))));
  const isBusy = () => store.getState().app.activityModal.isVisible;
  const both = [ask(), ask()];
  answers[0]?.(bill);
  await both[0];
  expect(isBusy()).toBe(true);
  answers[1]?.(bill);
  await both[1];
  expect(isBusy()).toBe(false);
});

describe('runs that overlap', () => {
  let answers: ((amount: number) => void)[];
  beforeEach(() => {
    answers = [];
  });
  const slow = {
    send: () => new Promise<number>((resolve) => answers.push(resolve)),
    test: (amount: number) => amount > 0,
    done: (amount: number) => succeeded(amount),
    failed,
  };

  test('only the latest of those under one guard counts, however the older ones end', async () => {
    const { store, actions } = watchedStore();
    const isLatestOnly = guard();
    const [search, filter] = [request({ ...slow, isLatestOnly }), request({ ...slow, isLatestOnly })];
    const unrelated = request({ ...slow, isLatestOnly: true });
    const runs = [search, search, filter, unrelated].map((run) => store.dispatch(run()));
    for (const [index, amount] of [10, 0, 30, 40].entries()) answers[index]?.(amount);
    expect((await Promise.all(runs)).slice(0, 2)).toEqual([{ ok: false }, { ok: false }]);
    expect(actions).toEqual([succeeded(30), succeeded(40)]);
  });

  test('a start is ignored while a request or a flow under its guard runs, and taken after that has failed', async () => {
    const { dispatch } = watchedStore().store;
    const isSingle = guard();
    const pay = request({ ...slow, isSingle });
    const order = single(() => () => slow.send().then(() => Promise.reject(new Error('bug'))), isSingle);
    const ordering = dispatch(order());
    expect([await dispatch(pay()), await dispatch(order())]).toEqual([{ ok: false }, undefined]);
    answers[0]?.(10);
    await expect(ordering).rejects.toThrow('bug');
    void dispatch(pay());
    expect(answers).toHaveLength(2);
  });

  test('what the last customer left running neither holds up the next one nor lets them pay twice', async () => {
    const { dispatch } = watchedStore().store;
    const pay = request({ ...slow, isSingle: true });
    const left = dispatch(pay());
    dispatch(logoutData());
    void dispatch(pay());
    answers[0]?.(10);
    await left;
    void dispatch(pay());
    expect(answers).toHaveLength(2);
  });
});
