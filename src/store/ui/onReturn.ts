import { getStore } from '@/store/getStore';
import type { RootState } from '@/store/store';

// iOS calls an app under its notifications or a question of the system "inactive": nobody has left it.
const isHere = ({ app, network }: RootState) => app.appState !== 'background' && network.isConnected;

/** Calls back whenever the app is in front and in a network again. Gives how to end that. */
export function onReturn(handle: () => void): () => void {
  const { subscribe, getState } = getStore();
  let wasHere = isHere(getState());
  return subscribe(() => {
    const hasReturned = !wasHere && isHere(getState());
    wasHere = isHere(getState());
    if (hasReturned) handle();
  });
}
