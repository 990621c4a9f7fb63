import { createStore, get, promisifyRequest, set } from 'idb-keyval';

// All tabs share what the app saves. One of them may be asleep, or in the middle of saving, while another signs out: so
// the mark of the last sign-out lies beside the saved state, and is looked at in the transaction that writes there.

const MARK = 'last-sign-out';

export const savedItems = createStore('keyval-store', 'keyval');

const readMark = () => get<string>(MARK, savedItems);

const otherTabs = new BroadcastChannel(MARK);

/** The last sign-out before the session of this tab began. */
let known = readMark().catch(() => undefined);

/** Saves an item, unless another tab has ended the session of this one. */
export async function saveInSession(name: string, value: unknown): Promise<void> {
  const before = await known;
  await savedItems('readwrite', (items) => {
    const mark = items.get(MARK);
    mark.onsuccess = () => {
      if (mark.result === before) items.put(value, name);
    };
    return promisifyRequest(items.transaction);
  });
}

export const tabs = {
  endSession(): void {
    const mark = crypto.randomUUID();
    known = set(MARK, mark, savedItems).then(() => {
      otherTabs.postMessage(mark);
      return mark;
      // Without its mark this sign-out holds here alone, but it is saved.
    }, readMark);
  },

  beginSession(): void {
    known = readMark();
  },

  onSessionEnded(end: () => void): void {
    const check = async () => {
      const before = await known;
      if ((await readMark().catch(() => before)) !== before) end();
    };
    otherTabs.addEventListener('message', check);
    // A tab that was asleep may have missed the message.
    document.addEventListener('visibilitychange', check);
  },
};
