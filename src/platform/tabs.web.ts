import type { UnknownAction } from '@reduxjs/toolkit';
import { createStore, get, promisifyRequest, type UseStore } from 'idb-keyval';

// All tabs share what the app saves. One of them may be asleep, or in the middle of saving, while somebody signs in or out
// in another: so the mark of the last time that this happened lies beside the saved items. It is looked at in the
// transaction that writes there, and each item bears the one under which it was saved.

const MARK = 'session';

/** The tokens that a tab has renewed for all tabs of its session. */
export const RENEWED = 'renewed-tokens';

/** These are one customer's; all other items tell of the browser. "root" is the saved state. */
const ofSession = ['root', RENEWED];

const store = createStore('keyval-store', 'keyval');

// Safari keeps a page that is left as it is, and the next page would wait for ever for what that was reading or saving.
// So this is broken off, and done when the page comes back.
const underWay = new Set<IDBTransaction>();
let shown = Promise.resolve();
addEventListener('pagehide', () => {
  shown = new Promise((resolve) => addEventListener('pageshow', () => resolve(), { once: true }));
  for (const transaction of underWay) {
    try {
      transaction.abort();
    } catch {
      // It is being committed, and waits for nothing more.
    }
  }
});

export const savedItems: UseStore = async (mode, use) => {
  const visit = shown;
  await visit;
  try {
    return await store(mode, (items) => {
      const { transaction } = items;
      underWay.add(transaction);
      for (const end of ['complete', 'abort']) transaction.addEventListener(end, () => underWay.delete(transaction));
      if (visit !== shown) transaction.abort();
      return use(items);
    });
  } catch (reason) {
    if (visit === shown) throw reason;
    return savedItems(mode, use);
  }
};

const readMark = () => get<string>(MARK, savedItems);

function openChannel(name: string): Pick<BroadcastChannel, 'postMessage' | 'addEventListener'> {
  try {
    return new BroadcastChannel(name);
  } catch {
    // Where a browser may save nothing, its tabs share nothing either: this leads nowhere.
    return new MessageChannel().port1;
  }
}

const otherTabs = openChannel(MARK);
const payments = openChannel('payments');

/** The mark of the session in this tab. */
let known = readMark().catch(() => undefined);

/** Saves an item, unless another tab has ended the session of this one. */
export async function saveInSession(name: string, value: object): Promise<void> {
  const session = await known;
  await savedItems('readwrite', (items) => {
    const mark = items.get(MARK);
    mark.onsuccess = () => {
      if (mark.result === session) items.put({ ...value, session }, name);
    };
    return promisifyRequest(items.transaction);
  });
}

/** Gives nothing of another session: the tab that ended it may have been closed before it could save what is left. */
export async function readInSession(name: string) {
  const session = await known;
  const item = await get(name, savedItems);
  return item?.session === session || !ofSession.includes(name) ? item : undefined;
}

export const tabs = {
  endOldSession(): void {
    const mark = crypto.randomUUID();
    // By itself: on a full disk there is no room for the mark, and nothing of the session before may stay there either.
    void savedItems('readwrite', (items) => {
      for (const name of [MARK, ...ofSession]) items.delete(name);
      items.transaction.commit();
    }).catch(() => undefined);
    const begun = savedItems('readwrite', (items) => {
      items.put(mark, MARK);
      // Without this it would be undone when the tab is closed in the next moment.
      items.transaction.commit();
      return promisifyRequest(items.transaction);
    });
    // Without its mark this session is known here alone, but it is saved. The others have ended either way.
    known = begun.then(() => mark, readMark).finally(() => otherTabs.postMessage(mark));
  },

  onSessionEnded(end: () => void): void {
    const check = async () => {
      const session = known;
      const before = await session;
      const mark = await readMark().catch(() => before);
      // Meanwhile a session of its own may have begun here.
      if (mark !== before && session === known) end();
    };
    otherTabs.addEventListener('message', check);
    // A tab that was asleep may have missed the message.
    document.addEventListener('visibilitychange', check);
  },

  tellPayment(news: UnknownAction): void {
    payments.postMessage(news);
  },

  onPayment(follow: (news: UnknownAction) => void): void {
    payments.addEventListener('message', ({ data }) => follow(data));
  },

  holdOrder(transId: string): void {
    // The browser lets go of it when the tab is closed or loaded again. Older ones, and insecure pages, have no locks.
    navigator.locks?.request(transId, () => new Promise(() => undefined)).catch(() => undefined);
  },

  async isOrderHeld(transId: string): Promise<boolean> {
    const locks = await navigator.locks?.query().catch(() => undefined);
    return Boolean(locks?.held?.some(({ name }) => name === transId));
  },
};
