import type { AppStore, RootState } from '@/store/store';

let store: AppStore;

/** Called once, by the module that makes the store. */
export function registerStore(made: AppStore): void {
  store = made;
}

/** The one store, for code outside screens. */
export const getStore = (): AppStore => store;

export const stateNow = (): RootState => store.getState();
