import type { UnknownAction } from '@reduxjs/toolkit';

import type { DialogKey } from '@/config/dialogs';
import type { EventId } from '@/config/events';
import type { EventFields } from '@/config/galogs';
import { type Failure, isOk } from '@/services/answers';
import { NETWORK_ERROR } from '@/services/exchange';
import { logEvent } from '@/store/analytics/firebase.requests';
import { dialogBoxList } from '@/store/dialogBoxList';
import type { AppThunk, RootState } from '@/store/store';
import { withBusy } from '@/store/withBusy';

export type Outcome<A> = { ok: true; answer: A } | { ok: false; failure?: Failure };

interface Request<Query, A> {
  start?: () => UnknownAction;
  send: (query: Query, state: RootState) => Promise<A | undefined>;
  /** Whether the answer says yes; without it, the envelope decides. */
  test?: (answer: A) => boolean;
  done?: (answer: A, query: Query) => UnknownAction;
  failed?: (failure: Failure, query: Query) => UnknownAction;
  event?: { done?: EventId; failed?: EventId } & EventFields;
  isBusy?: boolean;
  /** Opened when it fails. */
  dialog?: DialogKey;
  /** What the request is about, such as the open account: an answer is dropped when this has changed by then. */
  about?: (state: RootState) => unknown;
}

/** A customer who was signed in at the start has to be the one who is signed in at the end. */
const isStillFor = (before: RootState, now: RootState) =>
  !before.persist.profile.id || before.persist.profile.id === now.persist.profile.id;

/** A forced update fills the screen until the app is replaced: nothing may cover it. */
const isUpdateForced = ({ app: { dialog } }: RootState) =>
  dialog.isVisible && typeof dialog.body === 'object' && dialog.body.type === 'NEW_APP_VERSION_AVAILABLE';

/**
 * One request to the back end with all that goes with it, in this order: start action, busy overlay, the operation,
 * overlay down; then success action and event, or failure action, event and dialog. Hands the outcome back and never
 * rejects. No answer at all is a failure. What arrives after the customer has changed is dropped.
 */
export const request =
  <Query = void, A = unknown>({
    start,
    send,
    test = isOk,
    done,
    failed,
    event = {},
    isBusy,
    dialog,
    about,
  }: Request<Query, A>) =>
  (query: Query): AppThunk<Promise<Outcome<A>>> =>
  async (dispatch, getState) => {
    const { done: doneEvent, failed: failedEvent, ...fields } = event;
    const before = getState();
    if (start) dispatch(start());

    const operation = () =>
      send(query, before).then(
        (answer) => ({ answer }),
        (failure: Failure) => ({ failure }),
      );
    const result: { answer?: A; failure?: Failure } = await (isBusy ? withBusy(operation) : operation());

    if (!isStillFor(before, getState()) || (about && about(before) !== about(getState()))) return { ok: false };
    const { answer } = result;
    if (answer !== undefined && test(answer)) {
      if (done) dispatch(done(answer, query));
      if (doneEvent) logEvent(doneEvent, fields);
      return { ok: true, answer };
    }
    const failure = result.failure ?? (answer === undefined ? { message: NETWORK_ERROR } : { data: answer });
    if (failed) dispatch(failed(failure, query));
    if (failedEvent) logEvent(failedEvent, fields);
    if (dialog && !isUpdateForced(getState())) dialogBoxList(dialog);
    return { ok: false, failure };
  };
