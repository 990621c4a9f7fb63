import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Fragment, type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react';

import { hasSameSelection, selectionRestored } from '@/store/accounts/selection';
import { getStore, stateNow } from '@/store/getStore';
import { isStillFor } from '@/store/request';
import type { RootState } from '@/store/store';

interface Opened {
  /** The last state in which the account and the service of this screen were the open ones. */
  state: RootState;
  /** Others have been open since. Then choosing the same ones again does not bring back what was known of them. */
  isOvertaken: boolean;
  beginAnew: () => void;
}

/** The screens of the stack, by the keys of their routes. */
const opened = new Map<string | undefined, Opened>();

let isRestoring = false;

function restore({ state }: Opened): void {
  isRestoring = true;
  getStore().dispatch(selectionRestored(state));
  isRestoring = false;
}

const waysBack = ['GO_BACK', 'POP', 'POP_TO'];

/**
 * Requests are for the open account and service, and a link or a message may open others over a screen. Whoever goes back
 * finds their own again, before the screen is drawn. One that is opened again for others begins anew.
 */
export function KeepsSelection({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const [run, setRun] = useState(0);

  const leave = useEffectEvent((action: string) => {
    const { routes } = navigation.getState();
    const beneath = opened.get(routes[routes.findIndex((route) => route.key === key) - 1]?.key);
    const now = stateNow();
    if (!beneath?.isOvertaken) return;
    if (waysBack.includes(action) && isStillFor(beneath.state, now)) restore(beneath);
    else beneath.beginAnew();
  });

  useLayoutEffect(() => {
    const own: Opened = {
      state: stateNow(),
      isOvertaken: false,
      beginAnew() {
        Object.assign(own, { state: stateNow(), isOvertaken: false });
        setRun((latest) => latest + 1);
      },
    };
    opened.set(key, own);
    const stopFollowing = getStore().subscribe(() => {
      const now = stateNow();
      const isSame = hasSameSelection(own.state, now);
      // What is chosen on a screen is meant for it.
      if (navigation.isFocused() || (isSame && (isRestoring || !own.isOvertaken))) {
        Object.assign(own, { state: now, isOvertaken: false });
      } else if (!isSame) own.isOvertaken = true;
    });
    const stopListening = navigation.addListener('beforeRemove', ({ data }) => leave(data.action.type));
    return () => {
      stopFollowing();
      stopListening();
      opened.delete(key);
    };
  }, [key, navigation]);

  return <Fragment key={run}>{children}</Fragment>;
}
