import type { UnknownAction } from '@reduxjs/toolkit';
import type { EventId } from '@/config/analytics/events';
import type { EventFields } from '@/config/analytics/galogs';
import type { DialogKey } from '@/config/dialogs';
import { forgetInput } from '@/routes/wayOut';
import { type Failure, refusalOf } from '@/services/answers';
import { noAnswer } from '@/services/exchange';
import { logEvent } from '@/store/analytics/firebase.requests';
import { beginLatest, type Guard, guard, single } from '@/store/guards';
import type { AppThunk, RootState } from '@/store/store';
import { isForcedUpdate } from '@/store/ui/app';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';
import { clean } from '@/utils/secrets/clean';

/**
 * Without a failure there is nothing to tell: the customer has left or has to update the app before anything else, or
 * another run of the request counts instead.
 */
export type Outcome<A> = { ok: true; answer: A } | { ok: false; failure?: Failure };

/** Fetches what only its caller keeps. Ends with nothing when that can't be had. */
export type Load<Value> = AppThunk<Promise<Value | undefined>>;

/** Whether it failed without a word from the service: by an HTTP error, or for want of any answer. */
export const wasRejected = (outcome: Outcome<unknown>): boolean =>
  !outcome.ok && outcome.failure !== undefined && refusalOf(outcome.failure) === undefined;

type Events = { done?: EventId; failed?: EventId } & EventFields;

interface Request<Query, A> {
  start?: () => UnknownAction;
  send: (query: Query) => Promise<A | undefined>;
  /** Whether the answer says yes: `isNotRefused` where an HTTP success is enough, `isOk` where the envelope has to. */
  test: (answer: A) => boolean;
  done?: (answer: A, query: Query) => UnknownAction | undefined;
  failed?: (failure: Failure, query: Query) => UnknownAction;
  /** The events of both endings with the values that they name. The failure is there when it ended in one. */
  event?: Events | ((query: Query, failure?: Failure) => Events);
  isBusy?: boolean;
  /** Opened when it fails. */
  dialog?: DialogKey<never>;
  /**
   * What the request is about, such as the open account: its data are dropped when this has changed by then. A failure
   * of what `isSingle` is told all the same.
   */
  about?: (state: RootState) => unknown;
  /** Says the same to everybody, such as the links of the app: the answer counts whoever is there by then. */
  isPublic?: boolean;
  /** For a search or a filter: the answer of an older run is dropped. Requests with the same guard count as one. */
  isLatestOnly?: true | Guard;
  /**
   * For whatever orders, pays or books. A start while one runs is ignored, a failure is told wherever the customer is by
   * then, and after a success nothing that was typed is left to lose. Likewise with a guard.
   */
  isSingle?: true | Guard;
}

const customerOf = ({ persist: { profile } }: RootState) => profile.id && `${profile.id} ${profile.userType}`;

/** Whoever was signed in at the start has to be signed in at the end, and as the same kind of customer. */
export const isStillFor = (before: RootState, now: RootState) =>
  !customerOf(before) || customerOf(before) === customerOf(now);

/** Somebody else has signed in since: their state began empty and waits for nothing of this. */
const isTakenOver = ({ persist: { profile: before } }: RootState, { persist: { profile: now } }: RootState) =>
  now.id !== null && now.id !== before.id;

/** An answer that lacks what is read of it fails the request like a refusal. It may be a mistake of ours: show it. */
function toFailure(reason: unknown): Failure {
  if (!(reason instanceof Error)) return reason as Failure;
  if (__DEV__) console.error(reason);
  return { name: reason.name, message: reason.message };
}

const guardOf = (option?: true | Guard) => (option === true ? guard() : option);

/**
 * One request to the back end with all that goes with it, in this order: start action, busy overlay, the operation,
 * overlay down; then success action and event, or failure action, event and dialog. Hands the outcome back and never
 * rejects. No answer at all is a failure. What arrives after the customer has changed is dropped.
 */
export function request<Query = void, A = unknown>(options: Request<Query, A>) {
  const { start, send, test, done, failed, event = {}, isBusy, dialog, about, isPublic } = options;
  const latestGuard = guardOf(options.isLatestOnly);
  const singleGuard = guardOf(options.isSingle);

  const run =
    (query: Query): AppThunk<Promise<Outcome<A>>> =>
    async (dispatch, getState) => {
      const log = (failure?: Failure) => {
        const { done: id, failed: failedId, ...fields } = typeof event === 'function' ? event(query, failure) : event;
        const logged = failure ? failedId : id;
        if (logged) logEvent(logged, fields);
      };
      const operation = async () => {
        const answer = await send(query);
        if (answer === undefined) throw noAnswer;
        if (!test(answer)) throw { data: clean(answer) } satisfies Failure;
        return { answer, success: done?.(answer, query) };
      };

      const before = getState();
      const isLatest = latestGuard ? beginLatest(latestGuard) : () => true;
      if (start) dispatch(start());
      const result = await (isBusy ? withBusy(operation) : operation()).catch((reason) => ({
        failure: toFailure(reason),
      }));

      const now = getState();
      const isOpen = about?.(before) === about?.(now);
      // Nobody who has asked for a change may take it for made, wherever they are by then.
      const isToTell = isOpen || (singleGuard && 'failure' in result);
      if (!isLatest() || !isToTell) return { ok: false };
      if (!isPublic && !isStillFor(before, now)) {
        // Whoever still waits for an end, after a sign-out above all, gets one.
        if (failed && isOpen && !isTakenOver(before, now)) {
          dispatch(failed({ message: 'The customer has changed' }, query));
        }
        return { ok: false };
      }
      if ('answer' in result) {
        if (result.success) dispatch(result.success);
        if (singleGuard) forgetInput();
        log();
        return { ok: true, answer: result.answer };
      }
      const { failure } = result;
      if (failed && isOpen) dispatch(failed(failure, query));
      log(failure);
      if (isForcedUpdate(getState().app.dialog)) return { ok: false };
      if (dialog) dialogBoxList(dialog);
      return { ok: false, failure };
    };

  if (!singleGuard) return run;
  const runAlone = single(run, singleGuard);
  return (query: Query): ReturnType<typeof run> =>
    async (dispatch) =>
      (await dispatch(runAlone(query))) ?? { ok: false };
}
